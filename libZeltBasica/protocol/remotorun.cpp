/*
 * Runs a deployed function on a server and fetches the instances or the user that belong to a
 * session. Each request is a VCLlamadaRemota built from one of the constant rows below, with the
 * parameters added in the order in which they are sent. The run opens a socket of its own and
 * hands it to EjecutaEn, while the queries give address and key to the call object. The four
 * instance queries differ only in row and parameters and share LeeInstancias for the reply.
 */
#include "remotorun.h"
#include "boxes/vcinstanciaapp.h"
#include "boxes/vcinstanciadatos.h"
#include "model/values/vcdato.h"
#include "protocol/codigos.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vcsocketexception.h"
#include "protocol/users/vuser.h"

static const VCFilaLlamada filaFuncion {"RemotoRunFuncionRemota", 'R', 46, eLlamadaEntretenida};
static const VCFilaLlamada filaInstanciasDatos {"RemotoRunGetInstanciasDatos", 'R', 6, eFormaCallada};
static const VCFilaLlamada filaInstanciasApp {"RemotoRunGetInstanciasApp", 'R', 7, eFormaCallada};
static const VCFilaLlamada filaUsuario {"RemotoRunGetCurrentUser", 'R', 50, eFormaCallada};

bool RemotoRunFuncionRemota(QString const &url, VCIdentificadorPrimario const &instance,
                            VCIdentificadorPrimario const &function, QString const &user, QString const &password,
                            QList<VCDato> const &arguments, VCDato &result, unsigned short &code, QProgressBar *progressBar,
                            bool *firm)
{
    code = 0;
    bool bNadiePregunta;
    // Refers to the caller's flag or to a local dummy, so the code below can set it without
    // testing for null.
    bool &bFirme = firm ? *firm : bNadiePregunta;
    bFirme = false;
    VCKrtlBlockingSocket socket;
    // Nothing has been sent yet, so code stays 0 and bFirme stays false.
    if (!socket.Conecta(QUrl(url), progressBar))
        return false;
    VCLlamadaRemota llamada(filaFuncion);
    llamada.Param(instance.GetBytes()).Param(function.GetBytes()).Param(user).Param(EncriptaPassword(password));
    int nUltimo = 0;
    // Keeps the last percentage of the run. It must be set before EjecutaEn, as the progress
    // arrives during that call.
    llamada.m_avance = [&nUltimo](int nPorcentaje, QString const &) { nUltimo = nPorcentaje; };
    try {
        const bool bHecha = llamada.EjecutaEn(socket, [&](VCKrtlBlockingSocket &s) { s.AddToEnvio(arguments); },
                                              [&](VCKrtlBlockingSocket &s) { s.ReadResponse(result); });
        code = llamada.GetError();
        // A last value of nPorcentajeFirme makes even a failed run firm. A completed run is firm
        // too, for example with nUltimo still 0, unless it ended with nPorcentajeSinRastro.
        bFirme = nUltimo == nPorcentajeFirme || (bHecha && nUltimo != nPorcentajeSinRastro);
        socket.Cierra();
        return bHecha;
    } catch (VCSocketException const &) {
        code = 1;
        bFirme = true;                                   // unknown, so it must be assumed
        socket.Cleanup();
        return false;
    }
}

template <typename T> static bool LeeInstancias(VCLlamadaRemota &llamada, QList<T> &instances)
{
    // The reply is a count followed by that many instances. The list isn't cleared, so its earlier
    // entries stay in front.
    return llamada.Ejecuta({}, [&](VCKrtlBlockingSocket &socket) {
        unsigned int nCuantas = 0;
        socket.ReadResponse(nCuantas);
        for (int i = 0; i < int(nCuantas); i++) {
            T instancia;
            socket.ReadResponse(instancia);
            instances.append(instancia);
        }
    });
}

bool RemotoRunGetInstanciasDatos(QString const &url, QString const &key, QList<VCInstanciaDatos> &instances, bool option)
{
    VCLlamadaRemota llamada(filaInstanciasDatos, url, key);
    return LeeInstancias(llamada.Param(option), instances);
}

bool RemotoRunGetInstanciasDatos(QString const &url, QString const &key, QString const &text,
                                 QList<VCInstanciaDatos> &instances, bool option)
{
    VCLlamadaRemota llamada(filaInstanciasDatos, url, key);
    // The text follows option, which thus keeps the same position in both forms of the request.
    return LeeInstancias(llamada.Param(option).Param(text), instances);
}

bool RemotoRunGetInstanciasApp(QString const &url, QString const &key, QList<VCInstanciaApp> &instances)
{
    VCLlamadaRemota llamada(filaInstanciasApp, url, key);
    return LeeInstancias(llamada, instances);
}

bool RemotoRunGetInstanciasApp(QString const &url, QString const &key, QString const &text, QList<VCInstanciaApp> &instances)
{
    VCLlamadaRemota llamada(filaInstanciasApp, url, key);
    return LeeInstancias(llamada.Param(text), instances);
}

bool RemotoRunGetCurrentUser(QString const &url, QString const &key, VUser &user)
{
    VCLlamadaRemota llamada(filaUsuario, url, key);
    // The reply is a single user, without a count before it.
    return llamada.Ejecuta({}, [&](VCKrtlBlockingSocket &socket) { socket.ReadResponse(user); });
}
