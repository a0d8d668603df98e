// A pointer field has the format of the key that it points to. It is corrected when that key has changed.
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/historico.h"
#include "model/vcgestormensajes.h"
#include "vcmapcajadatos.h"
#include <QCoreApplication>
#include <QScopedValueRollback>

void VCMapCajaDatos::LimpiarHistoricos()
{
    if (Subcaja const *pTablas = GetSubcaja(EMITipoMapObjeto::Tabla)) {
        for (VCMapObjeto *pTabla : *pTablas)
            ::LimpiarHistoricos(pTabla);
    }
}

bool VCMapCajaDatos::ArreglaCamposPunteros(VCMapObjeto *pTabla, QString &szInforme)
{
    Subcaja const *pCampos = pTabla->GetSubcaja(EMITipoMapObjeto::Campo);
    if (!pCampos)
        return false;
    bool bArreglado = false;
    for (VCMapObjeto *pCampo : *pCampos) {
        if (IsOKInfoCampoPuntero(pCampo))
            continue;
        QString szTabla;
        VCMapObjeto::GetMapInfoNombreSingular(EMITipoMapObjeto::Tabla, szTabla);
        if (!bArreglado)
            szInforme += QLatin1Char('\n') + szTabla + QLatin1String(": ") + pTabla->GetNombre();
        szInforme += QLatin1Char('\n') + QString(szTabla.size() + 2, QLatin1Char(' ')) + pCampo->GetIdentificador().GetTexto()
            + QLatin1String(" - ") + pCampo->GetNombre();
        AjustaInfoCampoPuntero(pCampo);
        bArreglado = true;
    }
    return bArreglado;
}

bool VCMapCajaDatos::ArreglaInfoTablas(bool bAvisar)
{
    Subcaja const *pTablas = GetSubcaja(EMITipoMapObjeto::Tabla);
    if (m_bArreglandoInfoTablas || !pTablas)
        return false;
    const QScopedValueRollback<bool> arreglando(m_bArreglandoInfoTablas, true);
    QString szInforme;
    // A key may itself be a pointer: fields that point to it are corrected in the next round. The number of rounds is
    // limited, as keys that point to each other in a circle may never agree.
    bool bArreglado = false, bOtra = true;
    for (int nVueltas = 0; bOtra && nVueltas < pTablas->size(); nVueltas++) {
        bOtra = false;
        for (VCMapObjeto *pTabla : *pTablas)
            bOtra = ArreglaCamposPunteros(pTabla, szInforme) || bOtra;
        bArreglado = bArreglado || bOtra;
    }
    if (bArreglado && bAvisar) {
        GetGestorMensajes()->Send(
            QCoreApplication::translate("QObject", "Se han corregido diferencias con sus maestros en los campos\n%1")
                .arg(szInforme),
            QString(), VCGestorMensajes::Informacion, 0);
    }
    return bArreglado;
}
