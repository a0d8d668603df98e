/*
 * Keeps a list of fonts in step with the visible entries. Each operation on an entry is made in
 * fonts as well, at the same row, and a cancelled dialog takes the new font out again. Code that
 * changes fonts directly must change the entries too.
 */
#include "vclistboxfont.h"
#include <QFontDialog>

VCListBoxFont::VCListBoxFont(QWidget *pParent)
    : VCListBoxString(pParent, false)
{
}

void VCListBoxFont::addFont(QFont const &font)
{
    fonts.append(font);
    addItem(font.family(), false, true);
}

bool VCListBoxFont::addNewItem()
{
    // Must come before the base method, which inserts row 0 and calls editItem(0): that reads
    // fonts.at(0).
    fonts.prepend(QFont());                                             // at the place of the new entry
    const bool bEditado = VCListBoxString::addNewItem();
    if (!bEditado)
        fonts.removeFirst();
    return bEditado;
}

bool VCListBoxFont::insertNewItem(int nFila)
{
    if (nFila < 0 || nFila >= fonts.size())
        return false;
    fonts.insert(nFila, QFont());
    const bool bEditado = VCListBoxString::insertNewItem(nFila);
    if (!bEditado)
        fonts.removeAt(nFila);
    return bEditado;
}

bool VCListBoxFont::editItem(int nFila)
{
    if (nFila < 0 || nFila >= fonts.size() || !list.item(nFila))
        return false;
    bool bAceptado = false;
    const QFont font = QFontDialog::getFont(&bAceptado, fonts.at(nFila), nullptr, QString());
    if (bAceptado) {
        fonts[nFila] = font;
        // pointSize() is -1 for a font whose size was set in pixels.
        list.item(nFila)->setText(font.family() + QString(8, '\t') + QString::number(font.pointSize()));
    }
    return bAceptado;
}

void VCListBoxFont::delItem(int nFila)
{
    if (nFila >= 0 && nFila < fonts.size())
        fonts.removeAt(nFila);
    VCListBoxString::delItem(nFila);
}

void VCListBoxFont::bajarItem(int nFila)
{
    // The last row can't move down. The test comes first because the base class ignores such a
    // move, and fonts would be changed alone.
    if (nFila >= 0 && nFila < fonts.size() - 1) {
        fonts.move(nFila, nFila + 1);
        VCListBoxString::bajarItem(nFila);
    }
}

void VCListBoxFont::subirItem(int nFila)
{
    if (nFila > 0 && nFila < fonts.size()) {
        fonts.move(nFila, nFila - 1);
        VCListBoxString::subirItem(nFila);
    }
}
