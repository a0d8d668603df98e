#pragma once
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "protocol/vcresultado.h"
#include <QDeadlineTimer>

class VCIdentificadorPrimario;
class VCMainSucursalRun;

// The remote operations of branches. Their order is that of the rows in operacionesrun.cpp.
enum EOperacionRun {
    eOpIniciarTransaccion, eOpFinalizarTransaccion, eOpAbortarTransaccion, eOpIsEngancheActivo, eOpLoadInfoTabla,
    eOpLeerRegistro, eOpMultiLeerRegistros, eOpAgregarRegistro, eOpLockLeerRegistro, eOpModificarRegistro,
    eOpBorrarRegistro, eOpBorrarRegistroSinDesactualizar, eOpModificarRegistroNoAsegurado, eOpExisteEnIndicesClaveUnica,
    eOpLoadCampoObjeto, eOpLoadCampoObjetoCache, eOpLoadMultiCampoObjeto,
    eOpBusKey, eOpBusLee, eOpBusLockLee, eOpBusKeyCual, eOpBusLeeCual, eOpBusTdLimites, eOpBusTdPalabras,
    eOpBusTdTrozosPalabras, eOpBusTkLimites, eOpBusKeyMulti, eOpBusKeyMultiLeerRegistros, eOpBusAll, eOpBusCampoIgual,
    eOpBusCampoLimites, eOpRunControlRefrescoDat, eOpRunControlRefrescoApp,
    eOpProcesoSinOrigen, eOpProcesoFicha, eOpProcesoLista,
    eOpBusKeyIC, eOpBusLeeIC, eOpBusLockLeeIC, eOpBusKeyCualIC, eOpBusLeeCualIC, eOpBusTdLimitesIC, eOpBusTdPalabrasIC,
    eOpBusTdTrozosPalabrasIC, eOpProcesoSinOrigenAsincrono, eOpProcesoFichaAsincrono, eOpProcesoListaAsincrono,
    eOpBusqueda, eOpFormulaLista, eOpHttpRequest,
    eOpGetNumeroDataOperaciones, eOpFinalizarEnDuda, eOpGetDatoFromServer, eOpSetDatoToServer,
    eOpRegenerarIndicesTabla, eOpRegenerarDatosTabla, eOpRegenerarIndiceComplejo,
    eNumeroOperacionesRun
};

struct VCOperacionRun {
    EOperacionRun eOperacion;
    VCFilaLlamada fila;
    bool bCallaRechazo = false;              // doesn't report refusals
    bool bCallaNoExiste = false;             // doesn't report that nothing was found
};
VCOperacionRun const &GetOperacionRun(EOperacionRun eOperacion);

void EnviaClave(VCKrtlBlockingSocket &socket, char const *pClave, int nKeylen);      // sends the length first; null: zeros

// Sends a command of a branch to the server, with the key of the branch's session. Failures are reported with the
// operation's name.
//     VCLlamadaRun llamada(*this, eOpBusAll);
//     llamada.Tabla(idTabla);
//     return llamada.Ejecuta({}, [&](VCKrtlBlockingSocket &s) { s.ReadResponse(tabladir); });
class VCLlamadaRun : public VCLlamadaRemota
{
public:
    VCLlamadaRun(VCMainSucursalRun const &sucursal, EOperacionRun eOperacion);
    void Tabla(VCIdentificadorPrimario const &idTabla);  // next parameter: a table or other object; messages name it
    void Transaccion(unsigned int nTransaccion)
    {
        m_nTransaccion = nTransaccion;
        Param(qint64(nTransaccion), 16);
    }
    void Deshecha(unsigned int nTransaccion, bool bConFicheros)      // bConFicheros: also undoes changes of files on the server
    {
        Transaccion(nTransaccion);
        if (!bConFicheros)
            Param("").Param(true);
    }

    VCResultado Ejecuta(Paso const &envia = Paso(), Paso const &lee = Paso());
    // Call this when nobody waits for the reply any more. If the run can roll back a part of the transaction, a later
    // equal request isn't a repetition of this one.
    void Abandona(Paso const &envia) const;
    VCResultado GetResultado() const { return m_resultado; }
    unsigned short GetError() const { return m_resultado.GetCodigo(); }
    bool EsFalloDeRed() const { return m_resultado.EsFalloDeRed(); }
    static bool EsFalloDeRed(unsigned short nError) { return VCResultado(nError).EsFalloDeRed(); }
    bool EsDeshecha() const { return m_resultado.HaDeshecho(); }
    // After a lost reply: calls haRespondido until it returns true, the user cancels, or two
    // minutes have passed. False: still no reply.
    template <typename Pregunta> static bool Aclara(Pregunta haRespondido)
    {
        const QDeadlineTimer plazo(120000);
        int nPausa = 25;                                 // milliseconds
        do {
            if (haRespondido())
                return true;
            nPausa = qMin(nPausa * 2, 1000);
        } while (VCEsperaServidor::Pausa(nPausa) && !plazo.hasExpired());
        return false;
    }
    QString const &GetUltimoAvance() const { return m_szAvance; }    // text of the last progress report; empty if m_avance was set

private:
    QString GetTitulo() const;                           // name of the table or the process
    void CuentaFallo(bool bDeIntento);                   // true: a run needs the requested data

    VCMainSucursalRun const &m_sucursal;
    VCOperacionRun const &m_operacion;
    VCIdentificadorPrimario const *m_pTabla = nullptr;
    unsigned int m_nTransaccion = 0;
    bool m_bSola = false;                                // a locked record only refuses this call
    bool m_bFirme = false;                               // a part of the effects remains even after a rollback
    QString m_szAvance;
    VCResultado m_resultado;
};
