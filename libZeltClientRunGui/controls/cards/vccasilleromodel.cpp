/*
 * Supplies one object field of each record, a picture or a text, as the content of a card. Init()
 * takes over the list and fixes the field; views then ask data(), which reads records and objects
 * on demand through GetContenido(). Until they have arrived a placeholder is returned, and with
 * the content goes a resizeRow() signal.
 */
#include "vccasilleromodel.h"
#include "catalogue/dictionary/campo.h"
#include "model/values/vccampoobjeto.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcclientficha.h"
#include "records/vcregistro.h"
#include "textorico.h"
#include <QIcon>

void VCCasilleroModel::Init(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, VCIdentificadorPrimario const &idCampo,
                            VCTabladir *pTabladir, int nColumnas)
{
    auto *pLista = new VCProcesadorListaClient(pSucursal, idTabla);
    pLista->SetTabladir(pTabladir);
    Init(pLista, idCampo, nColumnas);
}

void VCCasilleroModel::Init(VCProcesadorListaClient *pLista, VCIdentificadorPrimario const &idCampo, int nColumnas)
{
    TomaLista(pLista, [&] {
        // Zero or a negative number counts as one.
        m_nLineas = qMax(1, nColumnas);
        m_campo = VCCampoLista(pLista->GetMapTabla(), idCampo.GetTexto());
    });
}

Qt::ItemFlags VCCasilleroModel::flags(QModelIndex const &index) const
{
    // A cell without a record can't be selected or activated.
    return GetDir(index) ? VCModeloDeCasillas::flags(index) : Qt::NoItemFlags;
}

// Returns the content of the card, or a placeholder while it is being read.
QVariant VCCasilleroModel::GetContenido(QModelIndex const &index) const
{
    bool bPendiente = false;
    VCClientFicha *pFicha = GetFichaLeida(index, bPendiente);
    // There are two things to wait for: the record, and then its object, which CargaObjeto()
    // reports as missing by returning false. If there is no record and none is pending, the card
    // stays empty.
    if (bPendiente || (pFicha && !m_campo.CargaObjeto(*pFicha, *m_pLista, GetLugar(index), 0)))
        return m_campo.EsDibujo() ? QVariant(VCCampoLista::IconoDibujo()) : QVariant(tr("..."));
    VCCampoObjeto const *pObjeto = pFicha ? pFicha->m_pRegistro->GetCampoObjeto(GetMapCampo()->GetIdentificador()) : nullptr;
    if (!pObjeto || pObjeto->IsEmpty())
        return QVariant();
    // Emitted when there is content to measure, as the row may have been sized for the
    // placeholder. data() is const, hence the cast.
    emit const_cast<VCCasilleroModel *>(this)->resizeRow(index.row());
    if (m_campo.EsDibujo())
        return pObjeto->GetImage();
    QString szTexto;
    pObjeto->GetTexto(szTexto);
    return szTexto;
}

QVariant VCCasilleroModel::data(QModelIndex const &index, int nRole) const
{
    if (!GetDir(index) || !GetMapCampo())
        return QVariant();
    switch (nRole) {
    // Text answers to this role and pictures to the next one, so a card isn't loaded for a role
    // that doesn't show it.
    case Qt::DisplayRole: return m_campo.EsObjeto() && !m_campo.EsDibujo() ? GetContenido(index) : QVariant();
    case Qt::DecorationRole: return m_campo.EsDibujo() ? GetContenido(index) : QVariant();
    case Qt::ToolTipRole: {
        VCClientFicha const *pFicha = GetFicha(index);
        QString szNombre;
        return pFicha && pFicha->m_pRegistro->GetCampoNombre(szNombre) ? TalCual(szNombre) : QVariant();
    }
    case Qt::TextAlignmentRole:
        if (m_campo.EsDibujo())
            return int(Qt::AlignCenter);
        // Plain text is justified, other content is aligned left. Qt expects the alignment as an
        // int in the variant.
        return int(GetTipoCampoObjeto(GetMapCampo()) == EMITipoCampoObjeto::Texto ? Qt::AlignJustify : Qt::AlignLeft);
    default: return QVariant();
    }
}
