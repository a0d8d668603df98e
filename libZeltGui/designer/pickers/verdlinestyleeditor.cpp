/*
 * Lays out the editors and limits the width; the widget keeps no line style of its own, so callers
 * read and set the values through the getters.
 */
#include "verdlinestyleeditor.h"
#include "editornumero.h"
#include "vecolorpicker.h"
#include "verdlinestylecombo.h"
#include <QCheckBox>
#include <QHBoxLayout>

VERDLineStyleEditor::VERDLineStyleEditor(QWidget *parent)
    : QWidget(parent)
    , m_enabled(new QCheckBox(tr("Enabled"), this))
    , m_style(new VERDLineStyleCombo(this))
    , m_width(new VEditorReal(this))
    , m_color(new VEColorPicker(this))
{
    // The spin box clamps to this range: setting 12 gives 10 mm.
    m_width->setRange(0, 10);
    m_width->setSingleStep(0.1);
    m_width->setSuffix(tr(" mm"));

    auto *layout = new QHBoxLayout(this);
    layout->setContentsMargins(0, 0, 0, 0);
    layout->setSpacing(3);
    layout->addWidget(m_enabled);
    layout->addWidget(m_style);
    layout->addWidget(m_width);
    layout->addWidget(m_color);
}
