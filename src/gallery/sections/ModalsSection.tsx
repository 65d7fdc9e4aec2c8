import { createRef } from 'react';
import { View } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { ActionAlertModalContainerView } from '@/ui/kit/modals/ActionAlertModalContainerView';
import { ActionAlertScene } from '@/ui/kit/modals/ActionAlertScene';
import { ActionSheetModalContainerView } from '@/ui/kit/modals/ActionSheetModalContainerView';
import { ActionSheetScene } from '@/ui/kit/modals/ActionSheetScene';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { LastEvent, tell } from '../LastEvent';
import { Samples } from '../Samples';

const { Action, ActionType } = ActionAlertScene;
const { colors, fonts, images } = ApplicationStyle;

const alerts = createRef<ActionAlertModalContainerView>();
const sheets = createRef<ActionSheetModalContainerView>();
const dismissAlert = () => alerts.current?.dismissActionAlertScene();
const dismissSheet = () => sheets.current?.dismissActionSheetScene();

let shares = 0;
function share() {
  shares += 1;
  tell(`shared: ${shares}`);
  dismissSheet();
}

const ok = new Action(ActionType.cancel, dismissAlert, 'Bine');

function showError() {
  alerts.current?.showActionAlertScene([ok], 'Eroare', 'Nu există conexiune la internet.');
}

const examples: Record<string, () => void> = {
  Error: showError,
  Confirmation: () =>
    alerts.current?.showActionAlertScene(
      [
        new Action(ActionType.normal, dismissAlert, 'Nu'),
        new Action(ActionType.destructive, dismissAlert, 'Da'),
      ],
      'Șterge captura',
      'Ești sigur că vrei să ștergi captura?',
    ),
  Points: () =>
    alerts.current?.showAttributedActionAlertScene(
      [
        new Action(ActionType.cancel, dismissAlert, 'Anulează'),
        new Action(ActionType.normal, dismissAlert, 'Trimite'),
      ],
      new AttributedText('Ai câștigat 10 puncte!', textStyle(colors.primary, fonts.bold, 17)),
      new AttributedText('Trimite captura și altora.', textStyle(colors.primary, fonts.medium, 15)),
      images.addCatchBadgeIcon,
    ),
  'Another within the fade': () => {
    showError();
    setTimeout(dismissAlert, 400);
    setTimeout(() => alerts.current?.showActionAlertScene([ok], 'A doua', 'Rămâne.'), 500);
  },
  Sheet: () =>
    sheets.current?.showActionSheetScene([
      new ActionSheetScene.Action(share, 'Distribuie'),
      new ActionSheetScene.Action(dismissSheet, 'Raportează'),
    ]),
  'Sheet with texts and pictures': () =>
    sheets.current?.showActionSheetScene(
      [
        new ActionSheetScene.Action(dismissSheet, 'Captură', images.fishIcon),
        new ActionSheetScene.Action(dismissSheet, 'Loc de pescuit', images.hookIcon),
        new ActionSheetScene.Action(dismissSheet, 'Postare', images.editIcon),
      ],
      'Adaugă',
      'Ce vrei să adaugi?',
    ),
};

export function ModalsSection() {
  return (
    <View style={{ flex: 1 }}>
      <Samples>
        <LastEvent />
        {Object.entries(examples).map(([title, show]) => (
          <PrimaryLargeButton
            key={title}
            model={fill(new PrimaryLargeButton.Model(), { title })}
            onPress={show}
            style={{ marginHorizontal: 16 }}
          />
        ))}
      </Samples>
      <ActionAlertModalContainerView ref={alerts} />
      <ActionSheetModalContainerView ref={sheets} />
    </View>
  );
}
