import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SpokenProps } from '../base/SpokenProps';
import { TouchableView } from '../base/TouchableView';

interface Props extends SpokenProps {
  model: {
    backgroundColor: string;
    borderColor: string;
    borderWidth: number;
    borderRadius: number;
    borderStyle?: 'solid' | 'dashed';
    isDisabled: boolean;
    isLoading: boolean;
  };
  style?: StyleProp<ViewStyle>;
  onPress?(): void;
  children: ReactNode;
}

/** The box of a button. It takes no presses while the button is disabled or busy. */
export function ButtonFrame(props: Props) {
  const { model, style, onPress, children, ...spoken } = props;
  const { backgroundColor, borderColor, borderWidth, borderRadius, borderStyle } = model;
  return (
    <View style={style}>
      <TouchableView
        {...spoken}
        aria-busy={model.isLoading}
        disabled={model.isDisabled}
        onPress={() => {
          if (!model.isDisabled && !model.isLoading) onPress?.();
        }}
        style={[
          styles.frame,
          { backgroundColor, borderColor, borderWidth, borderRadius, borderStyle },
        ]}
      >
        {children}
      </TouchableView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'center' },
});
