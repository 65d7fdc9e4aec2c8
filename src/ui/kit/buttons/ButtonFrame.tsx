import type { ReactNode } from 'react';
import { ImageBackground, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SpokenProps } from '../base/SpokenProps';
import { TouchableView } from '../base/TouchableView';
import type { CompoundImage } from '../images/CompoundImage';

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
  backgroundImage?: CompoundImage;
  style?: StyleProp<ViewStyle>;
  onPress?(): void;
  children: ReactNode;
}

/** The box of a button. It takes no presses while the button is disabled or busy. */
export function ButtonFrame(props: Props) {
  const { model, backgroundImage, style, onPress, children, ...spoken } = props;
  const { backgroundColor, borderColor, borderWidth, borderRadius, borderStyle } = model;
  const content = { borderRadius, overflow: 'hidden' } as const;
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
