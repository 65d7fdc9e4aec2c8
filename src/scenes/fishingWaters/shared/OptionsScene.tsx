import { StyleSheet, View } from 'react-native';
import type { SceneTag } from '@/core/SceneTag';
import { ChoiceCell } from '@/scenes/shared/choice/ChoiceCell';
import { PushedScene } from '@/scenes/shared/PushedScene';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import type { OptionsInteractor } from './OptionsInteractor';
import type { OptionsModel } from './OptionsModel';

/** A pushed screen with a few options, of which one always holds. */
export abstract class OptionsScene<Tag extends SceneTag, Type> extends PushedScene<
  Tag,
  OptionsModel<Type>
> {
  protected abstract override readonly interactor: OptionsInteractor<Type>;

  override renderContent() {
    return (
      <View style={styles.content}>
        {this.props.model.options.map(({ type, cell }, index) => (
          <ChoiceCell key={index} model={cell} onPress={() => this.interactor.shouldSelect(type)} />
        ))}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  content: { flex: 1, backgroundColor: ApplicationStyle.colors.grayLightest },
});
