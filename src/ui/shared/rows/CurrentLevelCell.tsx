/*
 * Shows the current level and the next one side by side, a progress bar and a line about the
 * remaining points. render puts them on a pressable card, calling renderLevel once for each level
 * and renderProgress for the bar. The values come ready from the model; nothing is calculated here
 * but the width of the bar. The history button sits below the card, outside its touchable part, so
 * the two presses stay apart.
 */
import { StyleSheet, View } from 'react-native';
import { fill } from '@/core/helpers/fill';
import type { Level } from '@/data/models/Level';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { CellModel } from '@/ui/kit/base/CellModel';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { TouchablePart } from '@/ui/kit/base/TouchablePart';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;

/** How far the signed-in user has come, and what is next. */
export class CurrentLevelCell extends ModelCell<CurrentLevelCell, CurrentLevelCell.Props> {
  private readonly style = ComponentsStyle.instance.currentLevelCell();
  /**
   * Made once for each cell, since it doesn't depend on the model. The title is read at that
   * moment, so an existing cell keeps it even if the localization changes.
   */
  private readonly historyButton = fill(new PrimaryLargeButton.Model(), {
    title: ApplicationLocalization.instance.seeHistoryPointsTitle,
  });

  /**
   * Without a level it draws nothing, but the View around it in render stays and has flex 1: the
   * other level keeps to its half, and the next one to its place at the end.
   */
  private renderLevel(level: Level | undefined) {
    if (!level) return null;
    return (
      <>
        <PictureView source={level.image} resizeMode="contain" style={styles.badge} />
        <TextView style={[styles.title, this.style.titleStyle]}>{level.title}</TextView>
      </>
    );
  }

  /**
   * The share becomes a width in percent: 0.25 fills 25% of the bar. Nothing limits the value
   * here; above 1 the filled part grows wider than the bar, and overflow hidden cuts it off. The
   * same overflow rounds the filled part at the bar's corners.
   */
  private renderProgress() {
    const { progress, progressColor } = this.props.model;
    const { progressHeight: height, progressUnfilledColor } = this.style;
    return (
      <View style={[styles.bar, { height, backgroundColor: progressUnfilledColor }]}>
        <View style={{ height, width: `${progress * 100}%`, backgroundColor: progressColor }} />
      </View>
    );
  }

  override render() {
    const { model, onPress, onPressHistory } = this.props;
    return (
      <View style={{ backgroundColor: this.style.backgroundColor }}>
        <TouchablePart onPress={onPress} style={styles.card}>
          <View style={styles.levels}>
            <View style={styles.level}>{this.renderLevel(model.currentLevel)}</View>
            <View style={[styles.level, styles.next]}>{this.renderLevel(model.nextLevel)}</View>
          </View>
          {this.renderProgress()}
          <TextView style={this.style.pointsTextStyle}>{model.remainingPointsTitle}</TextView>
        </TouchablePart>
        {onPressHistory && (
          <PrimaryLargeButton
            model={this.historyButton}
            onPress={onPressHistory}
            style={styles.button}
          />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  card: { gap: constant.x8, paddingHorizontal: constant.x16, paddingVertical: constant.x8 },
  levels: { flexDirection: 'row', gap: constant.x8 },
  level: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: constant.x4 },
  next: { justifyContent: 'flex-end' },
  badge: { width: constant.x24, height: constant.x24 },
  title: { flexShrink: 1 },
  bar: { borderRadius: constant.x8, overflow: 'hidden' },
  button: { marginHorizontal: constant.x16, marginBottom: constant.x16 },
});

export namespace CurrentLevelCell {
  export interface Props {
    model: Model;
    onPress?(): void;
    /** With it, a button below the card leads to the points won so far. */
    onPressHistory?(): void;
  }

  export class Model extends CellModel<CurrentLevelCell> {
    readonly currentLevel?: Level;
    readonly nextLevel?: Level;
    /** From 0 to 1. */
    readonly progress: number = 0;
    readonly progressColor?: string;
    readonly remainingPointsTitle?: string;
  }
}
