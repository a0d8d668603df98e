/*
 * Sets up a plain tree without header or frame for lines of instructions, with narrow mark columns
 * before the text.
 */
#include "vcinstruccionestreeview.h"
#include <QHeaderView>

VCInstruccionesTreeView::VCInstruccionesTreeView(QWidget *pParent) : VCTreeView(pParent)
{
    setHeaderHidden(true);
    setUniformRowHeights(true);
    setAllColumnsShowFocus(true);
    setFrameShape(QFrame::NoFrame);
}

void VCInstruccionesTreeView::SetColumnasMargen(QList<int> const &anColumnas)
{
    const int nAncho = indentation() * 12 / 10;
    header()->setMinimumSectionSize(nAncho);
    for (int n = 1; n < header()->count(); n++)
        setColumnHidden(n, !anColumnas.contains(n));
    // Moving by visual position keeps the logical numbers: {3} shows column 3 first and the text
    // in column 0 after it.
    for (int i = 0; i < anColumnas.size(); i++) {
        header()->moveSection(header()->visualIndex(anColumnas.at(i)), i);
        header()->setSectionResizeMode(anColumnas.at(i), QHeaderView::Fixed);
        header()->resizeSection(anColumnas.at(i), nAncho);
    }
}
