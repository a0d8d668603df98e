// Dock "Campos": the fields of the table of the current form, report or advanced grid.
// They can be dragged to forms and reports.
#include "browse/pickers/vccampostreemodel.h"
#include "catalogue/reglas.h"
#include "design/trackers/arrastrecampos.h"
#include "design/trackers/vctrackercontenedor.h"
#include "design/views/vcmapdisenoeditview.h"
#include "editviews/titangrid/vcmaptitangrideditview.h"
#include "frame/vcventanaentorno.h"
#include "shell/itemviews/vctreeview.h"
#include <QPainter>

namespace {

// Tree model whose fields can be dragged. Dragging and PanelCampos::AddElegidos() both take their
// fields from GetFormulas(), so that they add the same ones for the same selection.
class CamposArrastrables : public VCCamposTreeModel
{
public:
    using VCCamposTreeModel::VCCamposTreeModel;

    QByteArrayList GetFormulas(QModelIndexList const &indices) const
    {
        QByteArrayList formulas;
        for (QModelIndex const &index : indices) {
            // A selected row gives one index for each column, so only column 0 counts and no field
            // is added twice. Rows without a parent aren't fields and are skipped.
            if (index.column() == 0 && index.parent().isValid())
                formulas.append(getIdCampo(index, true));
        }
        return formulas;
    }
    Qt::ItemFlags flags(QModelIndex const &index) const override
    {
        // Sets or clears the flag, whatever the base class returned: a row at the top level can't
        // start a drag.
        return VCCamposTreeModel::flags(index).setFlag(Qt::ItemIsDragEnabled, index.parent().isValid());
    }
    QMimeData *mimeData(QModelIndexList const &indices) const override
    {
        return NuevoArrastreCampos(getMapObjeto(GetIndexTabla()), GetFormulas(indices));
    }
};

// Tree that follows the current edit view. Muestra() is the one place that changes the table
// shown. The signals of the window call it with the current table, and OnUpdateView() calls it
// with null to empty the tree.
class PanelCampos : public VCTreeView, public VCView
{
public:
    explicit PanelCampos(VCVentanaEntorno &ventana);
    void OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6) override;

private:
    VCMapDisenoEditView *GetVista() const { return qobject_cast<VCMapDisenoEditView *>(m_ventana.GetEditViewActual()); }
    VCMapTitanGridEditView *GetRejilla() const { return qobject_cast<VCMapTitanGridEditView *>(m_ventana.GetEditViewActual()); }
    VCMapObjeto const *GetTabla() const
    {
        // Views other than form or report designs and advanced grids give null, which empties the
        // tree.
        VCMapObjeto const *pObjeto = GetVista() || GetRejilla() ? m_ventana.GetEditViewActual()->GetMapObjeto() : nullptr;
        return pObjeto ? GetTablaAsociada(pObjeto) : nullptr;
    }
    void Muestra(VCMapObjeto const *pTabla);
    void AddElegidos();
    void paintEvent(QPaintEvent *pEvento) override;

    VCVentanaEntorno &m_ventana;
    CamposArrastrables *m_pModel = new CamposArrastrables(this);
    // Turns null by itself when the table is destroyed, so it never holds a dangling pointer.
    QPointer<VCMapObjeto const> m_pTabla;
    Estado m_estado;                                     // state of the tree for the last table shown
};

PanelCampos::PanelCampos(VCVentanaEntorno &ventana) : m_ventana(ventana)
{
    setModel(m_pModel);
    setFrameShape(QFrame::NoFrame);
    setUniformRowHeights(true);
    setSelectionMode(ExtendedSelection);
    setDragDropMode(DragOnly);
    setExpandsOnDoubleClick(false);
    setColumnWidth(0, 200);
    setToolTip(Drafton::tr("Arrastre un campo al formulario o al informe, o pulse Intro."));
    connect(this, &QTreeView::activated, this, &PanelCampos::AddElegidos);
    connect(&ventana, &VCVentanaEntorno::vistaActualCambiada, this, [this] { Muestra(GetTabla()); });
    // Refills the tree only if the table is another one. After OnUpdateView() has emptied the
    // tree, m_pTabla is null and differs from the current table, so this also brings the rows
    // back.
    connect(&ventana, &VCVentanaEntorno::comandosActualizados, this, [this] {
        if (m_pTabla != GetTabla())
            Muestra(GetTabla());
    });
}

void PanelCampos::Muestra(VCMapObjeto const *pTabla)
{
    // Saves the state before the model loses its rows, and only if a table is shown. Otherwise the
    // sequence table, null, same table would overwrite the state with that of an empty tree, and
    // the user would lose it at each change.
    if (m_pTabla)
        m_estado = GetEstado();
    m_pTabla = pTabla;
    // Expands first and applies the saved state afterwards, so that the saved state has the last
    // word.
    expand(m_pModel->setMapTabla(pTabla));
    SetEstado(m_estado);
}

// The rows point to objects of the tables. Removes them before a table changes. They are shown
// again with the next comandosActualizados().
void PanelCampos::OnUpdateView(VCView *, int nHint, void *p1, void *, void *, void *, void *, void *)
{
    // Only hints up to eHintDeshechoObjeto are read as having an object in p1. For other hints, or
    // if no object is found, the type below falls back to Tabla, so the tree is emptied then too.
    VCMapObjeto const *pObjeto = nHint <= eHintDeshechoObjeto ? GetObjetoAviso(p1) : nullptr;
    // The main object decides, so a change to a part of a table counts as a change to the table.
    // Changes to objects of other types leave the tree alone.
    const EMITipoMapObjeto eTipo = pObjeto ? pObjeto->GetObjetoPrincipal()->GetTipo() : EMITipoMapObjeto::Tabla;
    if (m_pTabla && (eTipo == EMITipoMapObjeto::Tabla || eTipo == EMITipoMapObjeto::TablaEstatica))
        Muestra(nullptr);
}

void PanelCampos::AddElegidos()
{
    const QByteArrayList formulas = m_pModel->GetFormulas(selectedIndexes());
    // A grid takes the fields itself. In a form or report they go to the active tracker, and
    // without one the user is asked to choose a section.
    if (GetRejilla()) {
        GetRejilla()->AddCampos(formulas);
        return;
    }
    VCTrackerContenedor *pTracker = GetVista() ? GetVista()->GetTrackerActivo() : nullptr;
    if (!pTracker)
        m_ventana.Informa(Drafton::tr("Elija primero una sección del informe."));
    else if (pTracker->AddCampos(formulas))
        pTracker->setFocus();
}

void PanelCampos::paintEvent(QPaintEvent *pEvento)
{
    VCTreeView::paintEvent(pEvento);
    if (m_pTabla)
        return;
    // A scroll area paints its contents on the viewport, so the painter must be opened on that and
    // not on the tree itself.
    QPainter painter(viewport());
    painter.setPen(palette().color(QPalette::Disabled, QPalette::Text));
    // Leaves 16 pixels free on each side: in a viewport 300 wide the text wraps at 268.
    painter.drawText(viewport()->rect().adjusted(16, 16, -16, -16), Qt::AlignHCenter | Qt::TextWordWrap,
                     Drafton::tr("Abra un formulario o un informe de una tabla para ver aquí sus campos."));
}

void AddPanelCampos(VCVentanaEntorno &v)
{
    v.AddDock("Campos", Drafton::tr("Campos"), new PanelCampos(v), Qt::RightDockWidgetArea, Qt::ALT + Qt::Key_7, "Subobjetos");
}

const VCExtension extensionCampos(350, AddPanelCampos);
}
