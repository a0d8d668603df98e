#pragma once
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "protocol/vcresultado.h"
#include <QDeadlineTimer>

class VCIdentificadorPrimario;
class VCMainSucursalRun;

// The remote operations of the branches. Their order is that of the names by which GetNombreFuncion tells them.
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
    // These report under a name of their own.
    eOpGetNumeroDataOperaciones, eOpFinalizarEnDuda, eOpGetDatoFromServer, eOpSetDatoToServer,
    eOpRegenerarIndicesTabla, eOpRegenerarDatosTabla, eOpRegenerarIndiceComplejo,
    eNumeroOperacionesRun
};

struct VCOperacionRun {
    EOperacionRun eOperacion;
    VCFilaLlamada fila;
    bool bCallaRechazo = false;              // reports no refusal at all …
    bool bCallaNoExiste = false;             // … or not the one that only means "nothing found"
};
VCOperacionRun const &GetOperacionRun(EOperacionRun eOperacion);

void EnviaClave(VCKrtlBlockingSocket &socket, char const *pClave, int nKeylen);      // behind its length; null: zeros

// One command of a branch: its session key comes first, a refusal is reported by the operation's name.
//     VCLlamadaRun llamada(*this, eOpBusAll);
//     llamada.Tabla(idTabla);
//     return llamada.Ejecuta({}, [&](VCKrtlBlockingSocket &s) { s.ReadResponse(tabladir); });
class VCLlamadaRun : public VCLlamadaRemota
{
public:
    VCLlamadaRun(VCMainSucursalRun const &sucursal, EOperacionRun eOperacion);
    void Tabla(VCIdentificadorPrimario const &idTabla);  // the next parameter, also another object; reports name it
    void Transaccion(unsigned int nTransaccion)
    {
        m_nTransaccion = nTransaccion;
        Param(qint64(nTransaccion), 16);
    }
    void Deshecha(unsigned int nTransaccion, bool bConFicheros)      // with what processes of the server have done with files in it
    {
        Transaccion(nTransaccion);
        if (!bConFicheros)
            Param("").Param(true);
    }

    VCResultado Ejecuta(Paso const &envia = Paso(), Paso const &lee = Paso());
    // Nobody waits for its answer any more. Where the run goes back to a mark in its transaction, an equal request later is no
    // repetition of this one.
    void Abandona(Paso const &envia) const;
    VCResultado GetResultado() const { return m_resultado; }
    unsigned short GetError() const { return m_resultado.GetCodigo(); }
    bool EsFalloDeRed() const { return m_resultado.EsFalloDeRed(); }
    static bool EsFalloDeRed(unsigned short nError) { return VCResultado(nError).EsFalloDeRed(); }
    bool EsDeshecha() const { return m_resultado.HaDeshecho(); }
    // After a lost answer: asks until the server answers, or the user doesn't want to wait any more. False: it stays away.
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
    QString const &GetUltimoAvance() const { return m_szAvance; }    // the text of the last progress report, unless somebody else heard it

private:
    QString GetTitulo() const;                           // of the table or the process
    void CuentaFallo(bool bDeIntento);                   // true: a run waits for its answer

    VCMainSucursalRun const &m_sucursal;
    VCOperacionRun const &m_operacion;
    VCIdentificadorPrimario const *m_pTabla = nullptr;
    unsigned int m_nTransaccion = 0;
    bool m_bSola = false;                                // a busy record refuses this alone
    bool m_bFirme = false;                               // some of what it has done stands, whatever becomes of the transaction
    QString m_szAvance;
    VCResultado m_resultado;
};
