// Processes, searches and formulas that the server runs.
#include "formula/vcformula.h"
#include "model/vcgestormensajes.h"
#include "operacionesrun.h"
#include "processes/vclatido.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "services/http/vchttprequestkorlan.h"
#include "vcgestorsucursalesrun.h"
#include "vcmainsucursalrun.h"

// Tells the server whether variables follow, so it has to test the same pointer as EnviaEntrada.
// An empty array that isn't null still gives "v", and is sent.
static char const *MarcaVariables(QByteArray const *pVariables)
{
    return pVariables ? "v" : "0";
}

static void EnviaEntrada(VCKrtlBlockingSocket &socket, QByteArray const *pVariables, VCRegistro const *pFicha, VCTabladir const *pLista)
{
    // The order is fixed: variables, record, list. Nothing is sent in place of a null input, so
    // the command must already have told the server what to expect.
    if (pVariables)
        socket.AddToEnvio(*pVariables);
    if (pFicha)
        socket.AddToEnvio(*pFicha);
    if (pLista)
        socket.AddToEnvio(*pLista);
}

// Reads an output also if the caller doesn't need it (null), because the next command uses the same connection.
template <typename Salida>
static void LeeSalida(VCKrtlBlockingSocket &socket, Salida *pSalida)
{
    // Takes the output as plain bytes if there is nowhere to put it. This relies on records and
    // lists being sent in a form that a QByteArray can read.
    QByteArray imagen;
    if (pSalida)
        socket.ReadResponse(*pSalida);
    else
        socket.ReadResponse(imagen);
}

// --- While the caller waits --------------------------------------------------------------------------------------------

struct VCMainSucursalRun::ProcesoServidor
{
    // Inputs and outputs of one run. It owns nothing: the identifier and the objects behind the
    // pointers must live until EjecutaEnServidor returns. A null pointer means an input that isn't
    // sent or an output that isn't wanted. pVariables is both input and output.
    EOperacionRun eOperacion;
    VCIdentificadorPrimario const &id;
    QByteArray *pVariables;
    VCRegistro const *pFicha;
    VCTabladir const *pLista;
    VCRegistro *pFichaSalida;
    VCTabladir *pListaSalida;
};

// Common path of the three methods that run a process and wait for it. The first attempt and its
// repetitions use the same VCLlamadaRun, which is why the server can recognise a repeated request.
VCResultado VCMainSucursalRun::EjecutaEnServidor(ProcesoServidor const &proceso, unsigned int nTransaccion, VCDato &retorno)
{
    GetGestorSucursalesRun()->AnotaCambio(nTransaccion); // the process may write anything
    QByteArray devueltas;                                // separate, because a repetition sends the old variables again
    VCLlamadaRun llamada(*this, proceso.eOperacion);
    llamada.Transaccion(nTransaccion);
    llamada.Tabla(proceso.id);
    llamada.Param(MarcaVariables(proceso.pVariables));
    const auto envia = [&](VCKrtlBlockingSocket &s) { EnviaEntrada(s, proceso.pVariables, proceso.pFicha, proceso.pLista); };
    const auto ejecuta = [&] {
        // The reply brings the return value, then the variables if some were sent, then a byte
        // that announces the output, and the output itself.
        return llamada.Ejecuta(envia, [&](VCKrtlBlockingSocket &s) {
            s.ReadResponse(retorno);
            if (proceso.pVariables)
                s.ReadResponse(devueltas);
            char cSalida = 0;
            s.ReadResponse(&cSalida, 1, 60);
            // 1 announces a record and 2 a list; after another value nothing more is read. The
            // server decides which one comes, so a list can arrive for a caller that only passed
            // pFichaSalida. LeeSalida then reads it and drops it.
            if (cSalida == 1)
                LeeSalida(s, proceso.pFichaSalida);
            else if (cSalida == 2)
                LeeSalida(s, proceso.pListaSalida);
        });
    };
    VCResultado resultado = ejecuta();
    // The server may have run the process. It returns the same reply to a repeated request, also after a restart.
    const auto insiste = [&] {
        VCLatido::Late();                                // throws if this background run must stop
        resultado = ejecuta();
        // An error that the server itself reports also counts as an answer, because it settles
        // what happened to the request.
        return !resultado.EsFalloDeRed();
    };
    // Only eSinRespuesta leaves open whether the process ran, so other failures aren't repeated.
    // If the doubt remains, the code is set again, because the last attempt may have left a
    // different one in resultado.
    if (resultado.GetCodigo() == eSinRespuesta && !VCLlamadaRun::Aclara(insiste)) {
        resultado = eSinRespuesta;
        llamada.Abandona(envia);
    }
    GetGestorSucursalesRun()->AnotaEfectos();            // even after a failure
    if (!resultado) {
        // Transaction 0 means that there is none, so there is nothing to mark as undone.
        if (nTransaccion && llamada.EsDeshecha())
            TransaccionDeshecha(nTransaccion);
        if (resultado.EsFalloDeRed() && !nTransaccion)   // with a transaction the run ends, and reports this
            SendMensajeErrorSocket(m_szServidor, GetNombreFuncion(proceso.eOperacion));
        return resultado;
    }
    // Only after a success: a failed run leaves the caller's variables as they were.
    if (proceso.pVariables)
        *proceso.pVariables = devueltas;
    if (proceso.pFichaSalida)
        proceso.pFichaSalida->IgualaBuffers();
    // Also inside a transaction, because the caller continues with what the process has written.
    if (GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos())
        emit refrescoCache();
    if (!llamada.GetUltimoAvance().isEmpty())            // a message from the process
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, llamada.GetUltimoAvance(), VCGestorMensajes::Informacion, 0);
    return resultado;
}

VCResultado VCMainSucursalRun::ServerRunProcesoSinOrigen(VCIdentificadorPrimario const &idProceso, unsigned int nTransaccion, QByteArray *pVariables,
                                                  VCDato &retorno, VCRegistro *pFichaSalida, VCTabladir *pListaSalida)
{
    // The two null pointers are the record and the list that this kind of process doesn't receive.
    // The operation code tells the server so.
    return EjecutaEnServidor({eOpProcesoSinOrigen, idProceso, pVariables, nullptr, nullptr, pFichaSalida, pListaSalida}, nTransaccion, retorno);
}

// pFicha is only sent. What the process returns goes to pFichaSalida or pListaSalida.
VCResultado VCMainSucursalRun::ServerRunProcesoFicha(VCIdentificadorPrimario const &idProceso, unsigned int nTransaccion, VCRegistro const *pFicha,
                                              QByteArray *pVariables, VCDato &retorno, VCRegistro *pFichaSalida, VCTabladir *pListaSalida)
{
    return EjecutaEnServidor({eOpProcesoFicha, idProceso, pVariables, pFicha, nullptr, pFichaSalida, pListaSalida}, nTransaccion, retorno);
}

VCResultado VCMainSucursalRun::ServerRunProcesoLista(VCIdentificadorPrimario const &idProceso, unsigned int nTransaccion, VCTabladir const *pLista,
                                              QByteArray *pVariables, VCDato &retorno, VCRegistro *pFichaSalida, VCTabladir *pListaSalida)
{
    return EjecutaEnServidor({eOpProcesoLista, idProceso, pVariables, nullptr, pLista, pFichaSalida, pListaSalida}, nTransaccion, retorno);
}

// Unlike a process, a search has no transaction, isn't noted as a change and isn't repeated here
// after a lost reply. pLista may be null: the list is then read and dropped.
VCResultado VCMainSucursalRun::ServerRunBusqueda(VCIdentificadorPrimario const &idBusqueda, QByteArray *pVariables, VCTabladir *pLista)
{
    QByteArray devueltas;
    VCLlamadaRun llamada(*this, eOpBusqueda);
    llamada.Tabla(idBusqueda);
    // The key is that of the root branch, also when the search starts from a branch below it.
    llamada.Param(MarcaVariables(pVariables)).Param(GetRaiz()->m_szClave);
    const VCResultado resultado = llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { EnviaEntrada(s, pVariables, nullptr, nullptr); },
                                        [&](VCKrtlBlockingSocket &s) {
                                            if (pVariables)
                                                s.ReadResponse(devueltas);
                                            LeeSalida(s, pLista);
                                        });
    // The variables are replaced only if the whole reply arrived.
    if (resultado && pVariables)
        *pVariables = devueltas;
    return resultado;
}

// Replaces line breaks by blanks, because the formula is sent in the command's line. False: a line break has a
// meaning there, in a script or in a quoted text.
static bool PonEnUnaLinea(VCFormula const &formula, QString &szTexto)
{
    // Works on a copy, so the formula itself doesn't change. When the result is false, szTexto may
    // be half converted and mustn't be used.
    szTexto = formula.GetFormula();
    bool bEntreComillas = false;
    for (int i = 0; i < szTexto.size(); i++) {
        const QChar c = szTexto.at(i);
        if (c == QLatin1Char('\n') || c == QLatin1Char('\r')) {
            // Example: a sum broken over two lines after its plus sign becomes one line with a
            // blank there, but a break between two quote marks returns false.
            if (bEntreComillas || VCFormula::EsJavaScript(szTexto))
                return false;
            szTexto[i] = QLatin1Char(' ');
        } else if (c == QLatin1Char('"')) {
            bEntreComillas = !bEntreComillas;
        } else if (c == QLatin1Char('\\') && bEntreComillas && szTexto.midRef(i + 1, 1) != QLatin1String("\n")) {
            // Skips the escaped character, so in "a\"b" the middle quote mark doesn't end the
            // text. A backslash before a line feed skips nothing, so the next turn finds the break
            // and returns false.
            i++;
        }
    }
    return true;
}

// Tells in advance whether ServerRunCalculaFormulaLista would refuse the formula for its line
// breaks, because both ask PonEnUnaLinea. The converted text is dropped.
bool VCMainSucursalRun::PuedeCalcular(VCFormula const &formula)
{
    QString szFormula;
    return PonEnUnaLinea(formula, szFormula);
}

bool VCMainSucursalRun::ServerRunCalculaFormulaLista(VCIdentificadorPrimario const &idTabla, VCFormula const &formula, int nModo,
                                                     VCTabladir const *pLista, VCDato &resultado)
{
    QString szFormula;
    // Refused before any call, and resultado isn't touched.
    if (!PonEnUnaLinea(formula, szFormula))
        return false;
    VCLlamadaRun llamada(*this, eOpFormulaLista);
    llamada.Param(idTabla.GetTexto()).Param(szFormula.toUtf8()).Param(qint64(nModo), 10);
    // pLista is dereferenced here, so it can't be null, unlike the lists of the processes.
    return llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { s.AddToEnvio(*pLista); }, [&](VCKrtlBlockingSocket &s) { s.ReadResponse(resultado); });
}

bool VCMainSucursalRun::ServerRunProcesaHttpRequest(VCHttpRequestKorlan const &request, VCHttpResponse &response)
{
    // The temporary call object lives until the end of the statement, and so during both
    // functions.
    return VCLlamadaRun(*this, eOpHttpRequest)
        .Ejecuta([&](VCKrtlBlockingSocket &s) { s.AddToEnvio(request); }, [&](VCKrtlBlockingSocket &s) { s.ReadResponse(response); });
}

// --- In the server's queue ---------------------------------------------------------------------------------------------

static VCResultado Encola(VCMainSucursalRun &sucursal, EOperacionRun eOperacion, VCIdentificadorPrimario const &idProceso, QByteArray const *pVariables,
                   VCRegistro const *pFicha, VCTabladir const *pLista)
{
    // Common path of the three asynchronous methods. Ejecuta gets only a function that sends, so
    // no return value, variables or output are read. The result tells how the request went, not
    // how the process ended.
    VCLlamadaRun llamada(sucursal, eOperacion);
    llamada.Tabla(idProceso);
    llamada.Param(MarcaVariables(pVariables)).Param(sucursal.GetRaiz()->m_szClave);
    return llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { EnviaEntrada(s, pVariables, pFicha, pLista); });
}

// pVariables is const here, because variables that the process changes don't come back.
VCResultado VCMainSucursalRun::ServerRunProcesoSinOrigen_Asincrono(VCIdentificadorPrimario const &idProceso, QByteArray const *pVariables)
{
    return Encola(*this, eOpProcesoSinOrigenAsincrono, idProceso, pVariables, nullptr, nullptr);
}

VCResultado VCMainSucursalRun::ServerRunProcesoFicha_Asincrono(VCIdentificadorPrimario const &idProceso, VCRegistro const *pFicha,
                                                        QByteArray const *pVariables)
{
    return Encola(*this, eOpProcesoFichaAsincrono, idProceso, pVariables, pFicha, nullptr);
}

VCResultado VCMainSucursalRun::ServerRunProcesoLista_Asincrono(VCIdentificadorPrimario const &idProceso, VCTabladir const *pLista,
                                                        QByteArray const *pVariables)
{
    return Encola(*this, eOpProcesoListaAsincrono, idProceso, pVariables, nullptr, pLista);
}
