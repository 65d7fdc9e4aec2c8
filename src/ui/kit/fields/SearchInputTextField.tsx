import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { PictureView } from '../images/PictureView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { ModelTextInput } from './ModelTextInput';
import { TextInputModel } from './TextInputModel';

const { constant } = ApplicationConstraints;

/** The field of a search bar. */
export function SearchInputTextField({ style, ...input }: SearchInputTextField.Props) {
  const { searchImage, height, textStyle, placeholderTextColor, ...box } =
    ComponentsStyle.instance.searchInputTextField();
  return (
    <View style={[styles.box, { minHeight: height }, box, style]}>
      <PictureView source={searchImage} resizeMode="contain" style={styles.icon} />
      <ModelTextInput
        model={model}
        {...input}
        accessibilityLabel={input.placeholder}
        placeholderTextColor={placeholderTextColor}
        style={[styles.input, textStyle]}
      />
    </View>
  );
}

const model = fill(new TextInputModel(), {
  returnKeyType: 'search',
  autoCorrect: false,
  spellCheck: false,
});

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    paddingHorizontal: constant.x16,
  },
  icon: { width: constant.x20, height: constant.x20 },
  input: { flex: 1 },
});

export namespace SearchInputTextField {
  export interface Props {
    placeholder: string;
    autoCapitalize: 'none' | 'words';
    autoFocus?: boolean;
    onChangeText?(text: string): void;
    onSubmitEditing?(): void;
    style?: StyleProp<ViewStyle>;
  }
}
