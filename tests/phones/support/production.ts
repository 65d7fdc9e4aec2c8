// React asks for it when it is loaded; React Native's renderer is that of released apps here.
process.env.NODE_ENV = 'production';
