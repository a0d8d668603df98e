#include "vcceldastreeview.h"
#include "properties/sheet/vcmapdelegate.h"
#include <QKeyEvent>
#include <QScopedValueRollback>

namespace {
// An editor needs more height than a line of text.
class DelegadoDeCeldasAltas : public VCMapDelegate
{
public:
    using VCMapDelegate::VCMapDelegate;
    QSize sizeHint(QStyleOptionViewItem const &opcion, QModelIndex const &index) const override
    {
        return VCMapDelegate::sizeHint(opcion, index).expandedTo(QSize(0, opcion.fontMetrics.height() + 8));
    }
};
}

VCCeldasTreeView::VCCeldasTreeView(QWidget *pParent) : VCTreeView(pParent)
{
    setItemDelegate(new DelegadoDeCeldasAltas(this));
    SetSoloLectura(false);
}

void VCCeldasTreeView::AjustaColumna(int nColumna, int nLetrasMinimas)
{
    const int nLetra = fontMetrics().horizontalAdvance(QLatin1Char('0'));
    setColumnWidth(nColumna, qMax(sizeHintForColumn(nColumna) + 3 * nLetra, nLetrasMinimas * nLetra));
}

void VCCeldasTreeView::EditaActual()
{
    edit(currentIndex(), AllEditTriggers, nullptr);
}

// Whoever extends the selection wants the keys for the rows, not for a cell.
static bool ExtiendeSeleccion(QInputEvent const *pEvento)
{
    return pEvento->modifiers() & (Qt::ShiftModifier | Qt::ControlModifier);
}

void VCCeldasTreeView::keyPressEvent(QKeyEvent *pEvento)
{
    const QScopedValueRollback<bool> extiende(m_bExtiende, ExtiendeSeleccion(pEvento));
    VCTreeView::keyPressEvent(pEvento);
}

void VCCeldasTreeView::mousePressEvent(QMouseEvent *pEvento)
{
    const QScopedValueRollback<bool> extiende(m_bExtiende, ExtiendeSeleccion(pEvento));
    VCTreeView::mousePressEvent(pEvento);
}

bool VCCeldasTreeView::edit(QModelIndex const &index, EditTrigger trigger, QEvent *pEvento)
{
    return !m_bExtiende && VCTreeView::edit(index, trigger, pEvento);
}

void VCCeldasTreeView::rowsInserted(QModelIndex const &padre, int nPrimera, int nUltima)
{
    VCTreeView::rowsInserted(padre, nPrimera, nUltima);
    expand(padre);
}
