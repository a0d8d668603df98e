/*
 * Gives item views drag support for a processor's list. During a drag, mimeData() turns each index
 * into a place in the list through the deriving class's GetPosTabladir(), looks up the record
 * number there and writes the numbers in the format that mimeTypes() announces. m_pLista must be
 * set before SetTabladir() or mimeData() runs.
 */
#include "vcprocesadorlistamodel.h"
#include "controls/vcmimedataorigenlista.h"
#include "flujo.h"
#include "records/vctabladir.h"
#include "vcprocesadorlistaclient.h"

VCProcesadorListaModel::VCProcesadorListaModel(QObject *pParent)
    : VCModel(pParent)
{
}

VCProcesadorListaModel::~VCProcesadorListaModel() = default;

void VCProcesadorListaModel::SetTabladir(VCTabladir *pTabladir)
{
    beginResetModel();
    m_pLista->SetTabladir(pTabladir);
    endResetModel();
}

Qt::ItemFlags VCProcesadorListaModel::flags(QModelIndex const &index) const
{
    const Qt::ItemFlags flags = VCModel::flags(index) | Qt::ItemIsDropEnabled;
    // The invalid index stands for the view's empty area: it accepts drops, but there is nothing
    // to drag.
    return index.isValid() ? flags | Qt::ItemIsDragEnabled : flags;
}

QStringList VCProcesadorListaModel::mimeTypes() const
{
    return {VCMimeDataOrigenLista::GetMimeType()};
}

QMimeData *VCProcesadorListaModel::mimeData(QModelIndexList const &indexes) const
{
    VCTabladir arrastradas;
    for (QModelIndex const &index : indexes) {
        const unsigned int n = GetPosTabladir(index);
        // A place past the end gives 0, which means no record, so the item is left out.
        const unsigned int nDir = n < m_pLista->GetTabladir().GetCuenta() ? m_pLista->GetTabladir().GetDir(n) : 0;
        if (nDir)
            arrastradas.Add(nDir);
    }
    QByteArray baImagen;
    VCFlujo flujo(&baImagen, QIODevice::WriteOnly);
    arrastradas.SaveBinary(flujo);
    auto *pDatos = new VCMimeDataOrigenLista(m_pLista.get());
    pDatos->setData(VCMimeDataOrigenLista::GetMimeType(), baImagen);
    return pDatos;
}

// Derived models implement what a drop does.
bool VCProcesadorListaModel::dropMimeData(QMimeData const *, Qt::DropAction eAccion, int, int, QModelIndex const &)
{
    return eAccion == Qt::IgnoreAction;
}
