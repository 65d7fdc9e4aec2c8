import { StyleSheet, View } from 'react-native';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ApplicationStyle } from '../styles/ApplicationStyle';
import { PrimaryLargeButton } from './PrimaryLargeButton';

const { constant } = ApplicationConstraints;

/** The main button of a screen at its foot, below what scrolls. */
export class FootButton extends PrimaryLargeButton {
  override render() {
    const button = super.render();
    return button && <View style={styles.foot}>{button}</View>;
  }
}

const styles = StyleSheet.create({
  foot: {
    padding: constant.x16,
    borderTopWidth: constant.xHairline,
    borderColor: ApplicationStyle.colors.gray,
  },
});
