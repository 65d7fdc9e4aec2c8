import type { ReactNode } from 'react';
import { ImageBackground, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchableView } from '../base/TouchableView';
import type { CompoundImage } from '../images/CompoundImage';

interface Props {
  model: {
    backgroundColor: string;
    borderColor: string;
    borderWidth: number;
    borderRadius: number;
    borderStyle?: 'solid' | 'dashed';
    isDisabled: boolean;
    isLoading: boolean;
  };
  backgroundImage?: CompoundImage;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  'aria-selected'?: boolean;
  onPress?(): void;
  children: ReactNode;
}

/** The box of a button. It takes no presses while the button is disabled or busy. */
export function ButtonFrame(props: Props) {
  const { model, backgroundImage, style, onPress, children } = props;
  const { backgroundColor, borderColor, borderWidth, borderRadius, borderStyle } = model;
  const content = { borderRadius, overflow: 'hidden' } as const;
  return (
    <View style={style}>
      <TouchableView
        accessibilityLabel={props.accessibilityLabel}
        aria-selected={props['aria-selected']}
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
        {backgroundImage ? (
          <ImageBackground
            source={backgroundImage.source}
            resizeMode={backgroundImage.resizeMode}
            style={[styles.frame, content]}
          >
            {children}
          </ImageBackground>
        ) : (
          children
        )}
      </TouchableView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'center' },
});
