#pragma once
#include <QString>

// Passwords in the user's keyring, by name. Where there is no keyring they last as long as the program.
QString LeeCredencial(QString const &szNombre);                      // empty when there is none
bool GuardaCredencial(QString const &szNombre, QString const &szPassword);       // whether it outlives the program
