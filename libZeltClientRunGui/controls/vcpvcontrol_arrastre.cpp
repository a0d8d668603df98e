// Drag and drop of records between controls. The target's map object names the process that gets the records.
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/forms/drop.h"
#include "flujo.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcclientficha.h"
#include "records/vctabladir.h"
#include "vcpvcontrollista.h"
#include <QDrag>
#include <QDropEvent>
#include <QMimeData>

// Format of dragged records. The data are the reference of the table, followed by the list of records.
static QString FormatoArrastre() { return QStringLiteral("pvc/items"); }

// Must read in the order in which CreaDatosArrastre writes: table first, then records. The records
// aren't read if the table fails. For the drag and drop events, false means that they don't take
// the data.
static bool LeeArrastre(QMimeData const *pDatos, VCIdentificadorRef &tabla, VCTabladir &tabladir)
{
    VCFlujo flujo(pDatos->data(FormatoArrastre()));
    return tabla.LoadBinary(flujo) && tabladir.LoadBinary(flujo);
}

// If several rules name the same table, the first one wins. Null means that the target doesn't
// take records of this table.
static VCMapObjeto const *BuscaReglaDrop(VCMapObjeto const *pObjeto, VCIdentificadorRef const &tabla)
{
    QList<VCMapObjeto const *> reglas;
    pObjeto->GetObjetos(EMITipoMapObjeto::Drop, reglas);
    const auto it = std::find_if(reglas.cbegin(), reglas.cend(), [&](VCMapObjeto const *p) { return GetTablaOrigenDrop(p) == tabla; });
    return it == reglas.cend() ? nullptr : *it;
}

// Returns null if there is no active list or nothing is selected, and then no drag starts. The
// caller owns the result until it passes it to a QDrag.
QMimeData *VCPVControl::CreaDatosArrastre()
{
    VCPVControlLista *pLista = GetListaActiva();
    VCTabladir seleccionadas;
    if (!pLista || !pLista->GetMultiSeleccion(&seleccionadas))
        return nullptr;
    QByteArray imagen;
    VCFlujo flujo(&imagen, QIODevice::WriteOnly);
    pLista->GetMapTabla()->GetFullID().SaveBinary(flujo);
    seleccionadas.SaveBinary(flujo);
    auto *pDatos = new QMimeData;
    pDatos->setData(FormatoArrastre(), imagen);
    return pDatos;
}

// The styles of the main object say whether records may be copied, moved or both. With neither,
// the data aren't even built.
void VCPVControl::startDrag(QWidget *pWidgetSource)
{
    VCMapObjeto const *pObjeto = GetObjetoMain();
    Qt::DropActions acciones;
    acciones.setFlag(Qt::CopyAction, pObjeto && pObjeto->TieneEstilo(VCMapObjeto::ArrastrableCopiar));
    acciones.setFlag(Qt::MoveAction, pObjeto && pObjeto->TieneEstilo(VCMapObjeto::ArrastrableMover));
    QMimeData *pDatos = acciones ? CreaDatosArrastre() : nullptr;
    if (!pDatos)
        return;
    VCIdentificadorRef tabla;
    VCTabladir arrastradas;                               // a copy, because the selection may change before the drop
    LeeArrastre(pDatos, tabla, arrastradas);
    QString szIcono;
    pObjeto->GetMapInfoMimeSourceIcos(szIcono, 1);
    // exec() processes events until the drag is over, and Qt deletes the QDrag itself, so the
    // pointer is tested before target() is read.
    const QPointer<QDrag> pArrastre(new QDrag(pWidgetSource));
    pArrastre->setMimeData(pDatos);
    pArrastre->setPixmap(QPixmap(szIcono));
    // Moving is the default wherever it is allowed: with both styles the user gets a move unless a
    // key asks for a copy. With ArrastrableCopiar alone the default is a copy.
    const Qt::DropAction eHecha = pArrastre->exec(acciones, acciones & Qt::MoveAction ? Qt::MoveAction : Qt::CopyAction);
    // Records leave this list only after a completed move to another place. After a copy, or a
    // drop back on this control or the source widget, they stay.
    if (eHecha == Qt::MoveAction && pArrastre && pArrastre->target() != this && pArrastre->target() != pWidgetSource)
        static_cast<VCPVControlLista *>(this)->RemoveTabladir(&arrastradas);
}

// Decodes the data just to test them; the drop event reads them again.
void VCPVControl::dragEnterEvent(QDragEnterEvent *pEvento)
{
    VCIdentificadorRef tabla;
    VCTabladir tabladir;
    if (LeeArrastre(pEvento->mimeData(), tabla, tabladir) && BuscaReglaDrop(GetObjetoMain(), tabla))
        pEvento->acceptProposedAction();
    else
        pEvento->ignore();
}

void VCPVControl::dropEvent(QDropEvent *pEvento)
{
    VCIdentificadorRef tabla;
    auto pTabladir = std::make_unique<VCTabladir>();
    // Each lookup passes on the null of the one before, so pSoltadas exists only if the data, the
    // rule and the process have all been found.
    VCMapObjeto const *pRegla = LeeArrastre(pEvento->mimeData(), tabla, *pTabladir) ? BuscaReglaDrop(GetObjetoMain(), tabla) : nullptr;
    VCMapObjeto const *pProceso = pRegla ? GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, GetProcesoDrop(pRegla)) : nullptr;
    const VCProcesadorDestroyer pSoltadas(pProceso ? GetProcesadorInterno()->CrearProcesadorLista(tabla) : nullptr);
    const QPointer<VCPVControl> este(this);
    // The order matters: edited rows are finished first, then the open edition, where the user is
    // asked and may choose to go on editing. Either step can delete the control, so este is tested
    // after both.
    const bool bToma = pSoltadas && TerminaFilasDeLaVentana() && este && TerminaEdicion(ePregunta) != eSigue && este;
    // A refused drop tells the source that nothing was moved, so startDrag keeps its records.
    pEvento->setAccepted(bToma);
    if (!bToma)
        return;
    pEvento->acceptProposedAction();
    auto &soltadas = static_cast<VCProcesadorLista &>(*pSoltadas);
    soltadas.InitObjetoMain(pProceso);
    // From here on the processor holds the list of records, and pTabladir is empty.
    soltadas.SetTabladir(pTabladir.release());
    EjecutaDrop(pProceso, soltadas, pEvento->pos());
    if (este)
        emitSignalDropFinalizado(GetWidgetMain());
    if (este && m_pPVCPadre && GetWidgetMain() != this)   // otherwise the parent has already got the event
        m_pPVCPadre->emitSignalDropFinalizado(this);
}

// Runs the process on the dropped records. Its input "drop" is a copy of the record under the mouse, or else a new record
// with the masters that the controls around show. Records that it returns are added to the list.
void VCPVControl::EjecutaDrop(VCMapObjeto const *pProceso, VCProcesadorLista &soltadas, QPoint const &punto)
{
    const QString szDrop = QStringLiteral("drop");
    // If there is neither a record under the mouse nor one of the control's own, the process runs
    // without the "drop" input.
    if (VCFicha const *pDestino = GetFichaAtPoint(punto)) {
        soltadas.CrearCopiaFichaMemoria(szDrop, pDestino);
    } else if (auto const *pPropia = static_cast<VCClientFicha *>(GetProcesadorInterno()->GetFicha())) {
        // Copying the control's record gives one of the same table; InitContenidos() then resets
        // its contents before the masters are put in. If the masters can't be obtained, the
        // process doesn't run.
        VCClientFicha nueva(*pPropia);
        nueva.InitContenidos();
        if (!InducirMaestrosTo(&nueva, false))
            return;
        soltadas.CrearCopiaFichaMemoria(szDrop, &nueva);
    }
    const QPointer<VCPVControl> este(this);
    EnTransaccion(&soltadas, [&] { soltadas.EjecutarProceso(pProceso, this, nullptr); });
    if (este)
        Refrescar();
    auto *pControl = qobject_cast<VCPVControlLista *>(este);
    // The output is used only if it is a list of the same table as the control and isn't empty,
    // which GetDir(0) below relies on. A control deleted by the process gives null and ends here
    // too.
    auto const *pSalida = qobject_cast<VCProcesadorLista *>(soltadas.m_pProcesadorSalida.get());
    if (!pControl || !pSalida || pSalida->GetMapTabla() != pControl->GetMapTabla() || !pSalida->GetTabladir().GetCuenta())
        return;
    VCTabladir nuevas = pSalida->GetTabladir();
    // Read before AddTabladir(), which gets a pointer through which it could change the list.
    const unsigned int nPrimera = nuevas.GetDir(0);
    pControl->AddTabladir(&nuevas);
    pControl->SelectDir(nPrimera);
    if (este)
        setFocus(Qt::OtherFocusReason);
}
