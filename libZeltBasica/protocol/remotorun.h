#pragma once
#include <QList>
#include <QString>

class QProgressBar;
class VCDato;
class VCIdentificadorPrimario;
class VCInstanciaApp;
class VCInstanciaDatos;
class VUser;

// Runs a function of the project deployed as instance, logging in for this call alone. Reports nothing; code: 1 socket
// failure, 2 reply to another command, else the server's; 0 with false when no connection could be made. firm: something that it
// has done may stand.
bool RemotoRunFuncionRemota(QString const &url, VCIdentificadorPrimario const &instance,
                            VCIdentificadorPrimario const &function, QString const &user, QString const &password,
                            QList<VCDato> const &arguments, VCDato &result, unsigned short &code, QProgressBar *progressBar,
                            bool *firm = nullptr);

// What a run session may use; key is that session's. text: of that solution alone. option: our server heeds it not. The lists
// are appended to.
bool RemotoRunGetInstanciasDatos(QString const &url, QString const &key, QList<VCInstanciaDatos> &instances, bool option);
bool RemotoRunGetInstanciasDatos(QString const &url, QString const &key, QString const &text,
                                 QList<VCInstanciaDatos> &instances, bool option);
bool RemotoRunGetInstanciasApp(QString const &url, QString const &key, QList<VCInstanciaApp> &instances);
bool RemotoRunGetInstanciasApp(QString const &url, QString const &key, QString const &text, QList<VCInstanciaApp> &instances);
bool RemotoRunGetCurrentUser(QString const &url, QString const &key, VUser &user);
