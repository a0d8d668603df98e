/*
 * Hands the name field and the button to one VERDFileSelector, set up to open template files with
 * an editable name; fileName() returns whatever the field holds.
 */
#include "verdtextoutputtemplateselect.h"
#include "designer/items/panels/verdfileselector.h"

VERDTextOutputTemplateSelect::VERDTextOutputTemplateSelect(QWidget *parent) : QDialog(parent)
{
    setupUi(this);
    auto *selector = new VERDFileSelector(this, wFileName, btnSelect);
    selector->setFileTypes(QStringLiteral("*.html *.xhtml *.xml *.txt *.csv *.xls *.tpl *.tmpl"));
    selector->setDescription(tr("Template files"));
    selector->setEditMode(VERDFileSelector::Editable);
    selector->setSelectMode(VERDFileSelector::OpenFile);
}
