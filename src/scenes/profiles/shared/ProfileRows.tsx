import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ExpandableText } from '@/ui/shared/cards/ExpandableText';
import { belowBar } from '@/ui/shared/rows/belowBar';
import { CountsCell } from '@/ui/shared/rows/CountsCell';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { HorizontalFeedsCell } from './HorizontalFeedsCell';
import { ProfileHeaderCell } from './ProfileHeaderCell';
import type { ProfileInteractor } from './ProfileInteractor';
import type { ProfilePresenter } from './ProfilePresenter';
import { stripNames } from './strips';

const { constant } = ApplicationConstraints;

/** All of a profile: who somebody is, and what they have caught, written and found. */
export class ProfileRows extends Component<ProfileRows.Props> {
  private readonly openCover = () => this.props.interactor.shouldOpenImage('coverImage');
  private readonly openAvatar = () => this.props.interactor.shouldOpenImage('avatarImage');
  private readonly openCount = (count: ProfilePresenter.Count) =>
    this.props.interactor.shouldOpenCount(count);

  override render() {
    const { rows, interactor, actions, children } = this.props;
    return (
      <>
        <RowGroup style={belowBar}>
          <View>
            <ProfileHeaderCell
              model={rows.header}
              onPressCover={this.openCover}
              onPressAvatar={this.openAvatar}
            />
            {rows.counts && <CountsCell counts={rows.counts} onPressCount={this.openCount} />}
          </View>
          <View>
            {actions}
            {rows.description && (
              <ExpandableText
                model={rows.description}
                onPressReadMore={() => interactor.shouldUnfoldDescription()}
                style={styles.description}
              />
            )}
          </View>
        </RowGroup>
        {children}
        {stripNames.map((name) => {
          const strip = rows[name];
          return (
            strip && (
              <HorizontalFeedsCell key={name} name={name} model={strip} interactor={interactor} />
            )
          );
        })}
      </>
    );
  }
}

const styles = StyleSheet.create({
  description: { paddingHorizontal: constant.x16, paddingBottom: constant.x16 },
});

export namespace ProfileRows {
  export interface Props {
    rows: ProfilePresenter.Rows;
    interactor: ProfileInteractor;
    /** What can be done with the profile. */
    actions: ReactNode;
    /** The level. */
    children: ReactNode;
  }
}
