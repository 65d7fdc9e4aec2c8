import { fill } from '@/core/helpers/fill';
import { redraw } from '@/ui/kit/base/redraw';
import { PrimaryInputTextField } from '@/ui/kit/fields/PrimaryInputTextField';
import { SearchInputTextField } from '@/ui/kit/fields/SearchInputTextField';
import { Sample, Samples } from '../Samples';

function field(change: Partial<PrimaryInputTextField.Model>) {
  const texts = { title: 'Nume', placeholder: 'Nume', isAccepted: true };
  return fill(new PrimaryInputTextField.Model(), { ...texts, ...change });
}

/** As a form does: what is typed is stored and checked, and that one field is drawn again. */
function update(model: PrimaryInputTextField.Model, text: string) {
  const isAccepted = text.length >= 3;
  redraw(model, { text, isAccepted, error: isAccepted ? undefined : 'Cel puțin 3 caractere.' });
}

const samples = {
  Empty: field({ isAccepted: false }),
  Filled: field({ text: 'Andrei Munteanu' }),
  Wrong: field({
    text: 'A',
    isAccepted: false,
    error: 'Cel puțin 3 caractere.',
  }),
  Disabled: field({ text: 'andrei@example.com', isEnabled: false }),
  'At most 10 characters': field({ maxLength: 10 }),
  'Several lines': field({
    title: 'Descriere',
    placeholder: 'Descriere',
    text: 'Am plecat la prima oră, pe ceață.\nLa 7 a mușcat prima știucă.',
    multiline: true,
    isAccepted: undefined,
  }),
  Password: field({ title: 'Parolă', placeholder: 'Parolă', isPassword: true }),
};

export function FieldsSection() {
  return (
    <Samples>
      {Object.entries(samples).map(([title, model]) => (
        <Sample key={title} title={title}>
          <PrimaryInputTextField
            model={model}
            onChangeText={(text) => update(model, text)}
            style={{ marginHorizontal: 16 }}
          />
        </Sample>
      ))}
      <Sample title="Search">
        <SearchInputTextField
          placeholder="Caută o specie"
          autoCapitalize="none"
          style={{ marginHorizontal: 16 }}
        />
      </Sample>
    </Samples>
  );
}
