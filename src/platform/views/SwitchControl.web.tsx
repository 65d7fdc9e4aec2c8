import { Switch, type SwitchProps } from 'react-native';

/** A browser's switch has a colour of its own for its thumb while it is on. */
export function SwitchControl(props: SwitchProps) {
  const thumb = { activeThumbColor: props.thumbColor };
  return <Switch {...props} {...thumb} />;
}
