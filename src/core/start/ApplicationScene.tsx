import { Component } from 'react';
import { Text, View } from 'react-native';

export class ApplicationScene extends Component {
  override render() {
    return (
      <View>
        <Text>Lumaro</Text>
      </View>
    );
  }
}
