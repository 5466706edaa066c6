import {Component, createRef} from 'react';
import type {NicknameLine} from './NicknameLine';
import type {TurningFace} from './TurningFace';

/**
 * A face that turns over and tells the customer's own name for it. The bank's records are changed in place, so it is
 * given a copy each time, and is drawn anew only when the copy's content differs.
 */
export abstract class RotatableItem<Props extends object> extends Component<Props> {
  protected readonly face = createRef<TurningFace>();
  protected readonly names = createRef<NicknameLine>();

  override shouldComponentUpdate(next: Props) {
    return !showsTheSame(this.props, next);
  }

  isRotated = (): boolean => this.face.current?.state.rotated === true;
  rotateCard = () => this.face.current?.turnTo(true);
  rotateBackCard = () => this.face.current?.turnTo(false);

  setNicknameLoading = (loading: boolean) => this.names.current?.setLoading(loading);
  setNicknameValue = (nickname: string) => this.names.current?.setNicknameValue(nickname);
  animateNickname = () => this.names.current?.animate();
}

/** Functions don't count. */
export const showsTheSame = (props: object, next: object): boolean =>
  JSON.stringify(props) === JSON.stringify(next);
