/*
 * Compares the masters that were newly selected in records with what the server has now.
 * BuscaMaestrosPerdidos() handles one record; it not only finds lost masters, but can also bring
 * the record and its master up to date with what others have saved. EstanSusMaestros() calls it
 * for each record, collects the names by reason and shows them in a single message.
 */
#include "maestroselegidos.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "records/vcreglasregistro.h"
#include "records/vcregistro.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmotivofallo.h"
#include "vcclientficha.h"
#include "vcmainsucursalrundata.h"
#include <algorithm>
#include <numeric>

static void BuscaMaestrosPerdidos(VCClientFicha &ficha, unsigned int nTransaccion, QMap<ECodigo, QString> &perdidos)
{
    VCMapObjeto const *pTabla = ficha.GetMapTabla();
    const QMap<int, QSet<int>> caminos = GetCaminosASubMaestros(pTabla);
    QVector<int> campos(NumeroCampos(pTabla));
    std::iota(campos.begin(), campos.end(), 0);
    // For a field without an entry, the constant map gives an empty set. Fields 0, 1 and 2 with
    // sets of 2, 0 and 1 elements are handled in the order 1, 2, 0.
    std::stable_sort(campos.begin(), campos.end(), [&](int a, int b) { return caminos[a].size() < caminos[b].size(); });
    for (const int i : qAsConst(campos)) {                // upper masters first: their codes may have changed
        VCMapObjeto const *pCampo = GetCampo(pTabla, i);
        if (GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Maestro || ficha.IsEmpty(i) || !ficha.HaCambiado(i))
            continue;
        auto *pMaestro = static_cast<VCClientFicha *>(ficha.GetFichaMaestro(pCampo->GetIdentificador()));
        const unsigned int nDir = pMaestro ? pMaestro->GetDir() : 0;
        if (!nDir || !ficha.EsFichaMaestroDelCampo(i, pMaestro))
            continue;
        // Reads into a second holder, because pMaestro must keep the selected values for the
        // comparisons below.
        VCClientFicha guardado(*pMaestro);
        guardado.m_pRegistro->m_nDir = nDir;
        const VCResultado leido = guardado.GetSucursal()->LeerRegistroPara(VCMainSucursalRunData::EPara::Escribir, guardado.m_pRegistro);
        if (leido.EsFalloDeRed())
            break;                                        // saving will fail, too
        bool bDeOtro = leido && guardado.HaPasadoAOtro(*pMaestro->m_pRegistro);
        // A record without a position has no stored version to merge with, so the finding stands.
        if (bDeOtro && ficha.GetDir()) {                  // the master above may only have a new code
            GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
            ficha.MezclaCambiosDeOtros(nullptr);
            bDeOtro = !ficha.EsFichaMaestroDelCampo(i, &guardado);
        }
        if (leido && !bDeOtro && !ficha.EsFichaMaestroDelCampo(i, &guardado)) {          // the master has a new code
            pMaestro->MezclaCambiosDeOtros(nullptr);      // the form may have changed the master, too
            ficha.RenuevaMaestro(i, pMaestro);
        }
        // Ignores a missing master that this transaction has written: the server must have lost
        // the transaction, which saving will report.
        const bool bSuya = GetGestorSucursalesRun()->HaEscrito(nTransaccion, guardado.GetSucursal(), guardado.GetMapTabla()->GetIdentificador(), nDir);
        // Other read errors don't count as a loss. A master that has passed to another one is
        // reported even if this transaction has written it.
        if (!bDeOtro && (bSuya || leido.GetCodigo() != eFichaNoExiste))
            continue;
        QString szNombre;
        pMaestro->GetCampo(GetNumeroCampoNombre(pMaestro->GetMapTabla()), szNombre);
        perdidos[bDeOtro ? eCampoModificado : eFichaNoExiste] += QStringLiteral("\n%1: %2").arg(pCampo->GetNombre(), szNombre);
    }
}

bool EstanSusMaestros(QList<VCClientFicha *> const &fichas, unsigned int nTransaccion)
{
    VCMotivoFallo motivo;
    QMap<ECodigo, QString> perdidos;                      // names of the lost masters, by reason
    for (VCClientFicha *pFicha : fichas)
        BuscaMaestrosPerdidos(*pFicha, nTransaccion, perdidos);
    motivo.DejaDeOir();
    QStringList partes;
    // The map is sorted by code, so the reasons have a fixed order. Each name begins with a line
    // break and so stands below the text of its reason.
    for (auto it = perdidos.cbegin(); it != perdidos.cend(); ++it)
        partes.append(VCMotivoFallo::GetTexto(it.key()) + it.value());
    if (!partes.isEmpty())
        GetGestorMensajes()->Send(partes.join(QLatin1String("\n\n")), VCGestorMensajes::Aviso, 0);
    return partes.isEmpty();
}
