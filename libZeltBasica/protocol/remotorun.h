#pragma once
#include <QList>
#include <QString>

class QProgressBar;
class VCDato;
class VCIdentificadorPrimario;
class VCInstanciaApp;
class VCInstanciaDatos;
class VUser;

// Runs a function of the project that is deployed as this instance. Logs in for this call only, and reports nothing. code:
// 1 socket failure, 2 reply to another command, otherwise the server's; 0 with the result false: no connection. firm: the
// function may have had an effect that stays.
bool RemotoRunFuncionRemota(QString const &url, VCIdentificadorPrimario const &instance,
                            VCIdentificadorPrimario const &function, QString const &user, QString const &password,
                            QList<VCDato> const &arguments, VCDato &result, unsigned short &code, QProgressBar *progressBar,
                            bool *firm = nullptr);

// These functions return the instances that a session's user may open, or this user. key: the session's key. text: the name
// of a solution; returns only its instances. option: our server ignores it. The instances are appended to the lists.
bool RemotoRunGetInstanciasDatos(QString const &url, QString const &key, QList<VCInstanciaDatos> &instances, bool option);
bool RemotoRunGetInstanciasDatos(QString const &url, QString const &key, QString const &text,
                                 QList<VCInstanciaDatos> &instances, bool option);
bool RemotoRunGetInstanciasApp(QString const &url, QString const &key, QList<VCInstanciaApp> &instances);
bool RemotoRunGetInstanciasApp(QString const &url, QString const &key, QString const &text, QList<VCInstanciaApp> &instances);
bool RemotoRunGetCurrentUser(QString const &url, QString const &key, VUser &user);
