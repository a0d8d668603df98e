#pragma once
#include <QString>

// Passwords by name, stored in the user's keyring. Without a keyring they are kept in memory until the program ends.
QString LeeCredencial(QString const &szNombre);                      // empty if there is none
bool GuardaCredencial(QString const &szNombre, QString const &szPassword);       // false: kept in memory only
