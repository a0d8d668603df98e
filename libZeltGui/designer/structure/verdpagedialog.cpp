/*
 * Fills the dialog from the page options and bands of the report definition, and writes the user's
 * input back when applyChanges is called. The constructor runs the bind methods once; each ties a
 * widget to its present value and to a function that stores a new one, so the definition stays as
 * it is until the bindings are applied. Paper size and font are gathered in m_paperSize and m_font
 * first and then set as a whole. The language list isn't bound but read through languages().
 * Accepting only checks the input and asks about bands that would go; it writes nothing.
 */
#include "verdpagedialog.h"
#include "designer/highlighters/verdsqltextedit.h"
#include "designer/verddocument.h"
#include "designer/verdformgeometry.h"
#include "designer/verdlanguage.h"
#include "ficheros.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizosection.h"
#include "report/items/veradizolabelitem.h"
#include <QDir>
#include <QMessageBox>

using PageOption = VERadizoPageOption;

// bindGeneral looks up the report's encoding in the combo box by its exact text, so "utf8" and
// "UTF-8" are two different entries, and a spelling that isn't listed gives the index -1.
static char const *const offeredEncodings[] = {
    "Latin1", "Big5", "Big5-HKSCS", "eucJP", "eucKR", "GB2312", "GBK", "GB18030", "JIS7", "Shift-JIS", "TSCII", "utf8", "UTF-8",
    "KOI8-R", "KOI8-U", "ISO8859-1", "ISO8859-2", "ISO8859-3", "ISO8859-4", "ISO8859-5", "ISO8859-6", "ISO8859-7", "ISO8859-8",
    "ISO8859-9", "ISO8859-10", "ISO8859-13", "ISO8859-14", "ISO8859-15", "IBM 850", "IBM 866", "CP874", "CP1250", "CP1251",
    "CP1252", "CP1253", "CP1254", "CP1255", "CP1256", "CP1257", "CP1258", "Apple Roman", "TIS-620",
};

// The lists must be filled before setupPage runs, because the bindings look up the report's values
// among the combo boxes' entries.
VERDPageDialog::VERDPageDialog(VERDDocument *document, QWidget *parent)
    : QDialog(parent), m_document(document), m_option(document->reportDef()->option())
{
    setupUi(this);
    wHtmlBodyOptions->setFont(VERDSqlTextEdit::codeFont());
    wHtmlHeadOptions->setFont(VERDSqlTextEdit::codeFont());
    fillLists();
    setupPage();
    // textActivated is sent only when the user picks an entry, so selecting the report's own paper
    // from code doesn't overwrite its size.
    connect(comboPageSize, &QComboBox::textActivated, this, &VERDPageDialog::pageSizeChanged);
    connect(btnAdd, &QPushButton::clicked, this, &VERDPageDialog::addLang);
    connect(btnRemove, &QPushButton::clicked, this, &VERDPageDialog::removeLang);
    connect(btnUp, &QPushButton::clicked, this, &VERDPageDialog::langUp);
    connect(btnDown, &QPushButton::clicked, this, &VERDPageDialog::langDown);
    VERDFormGeometry::keep(this);
}

void VERDPageDialog::fillLists()
{
    for (int points : QFontDatabase::standardSizes())
        comboFontSize->addItem(QString::number(points));
    for (char const *encoding : offeredEncodings)
        comboEncoding->addItem(QLatin1String(encoding));
    QVector<PageOption::PageData> papers;
    PageOption::loadPageDataVector(papers);
    for (PageOption::PageData const &paper : qAsConst(papers))
        comboPageSize->addItem(paper.name);
    VERDLanguage().fillComboBox(comboLang);
    // Preselects the language to add next by its code, as its name and position depend on the
    // list.
    comboLang->setCurrentIndex(comboLang->findData(QStringLiteral("en")));
}

// Reads the option at once and leaves the setter to the binding for later. T and Argument are
// deduced separately, so a getter that returns a QString can go with a setter that takes a QString
// const &.
template <class T, class Argument>
void VERDPageDialog::bindOption(QWidget *widget, T (PageOption::*read)() const, void (PageOption::*write)(Argument))
{
    m_binding.bind(widget, (m_option->*read)(), [this, write](T const &value) { (m_option->*write)(value); });
}

void VERDPageDialog::setupPage()
{
    bindGeneral();
    bindFont();
    bindPaper();
    bindBands();
    bindLanguages();
    bindTableOfContents();
    bindLabels();
    bindOption(wHtmlBodyOptions, &PageOption::htmlBodyStyle, &PageOption::setHtmlBodyStyle);
    bindOption(wHtmlHeadOptions, &PageOption::htmlHead, &PageOption::setHtmlHead);
    bindOption(wCustomOptions, &PageOption::customData, &PageOption::setCustomData);
}

void VERDPageDialog::bindGeneral()
{
    bindOption(reportName, &PageOption::reportName, &PageOption::setReportName);
    // setReportType is overloaded, so the template can't deduce its argument unless one overload
    // is picked here.
    bindOption(comboReportType, &PageOption::reportType, qOverload<VERadizoTypes::ReportType>(&PageOption::setReportType));
    // The combo box is bound by index but the option stores a name, so the writer ignores the
    // index and reads the current text.
    m_binding.bind(comboEncoding, comboEncoding->findText(m_option->encoding()),
                   [this](int) { m_option->setEncoding(comboEncoding->currentText()); });
    bindOption(comboColor, &PageOption::backColor, &PageOption::setBackColor);
    bindOption(cbDoublePass, &PageOption::isDoublePassMode, &PageOption::setDoublePassMode);
    bindOption(cbDataTrim, &PageOption::isDataTrimming, &PageOption::setDataTrimming);
    bindOption(cbSubReportNewPage, &PageOption::subReportOnNewPage, &PageOption::setSubReportOnNewPage);
    bindOption(cbUpdateCurrentVars, &PageOption::updateOnlyCurrentDataSourceVariables,
               &PageOption::setupdateOnlyCurrentDataSourceVariables);
}

// Shows the font family that this computer uses for the report's one, which may not be installed.
void VERDPageDialog::bindFont()
{
    // The writers below change this copy only. Properties of the font that have no widget here are
    // kept, and applyChanges sets the font as a whole.
    m_font = m_option->defaultFont();
    m_binding.bind(comboFont, comboFont->findText(QFontInfo(m_font).family()),
                   [this](int) { m_font.setFamily(comboFont->currentText()); });
    // A size that isn't among the standard sizes, such as 13, isn't found and gives the index -1.
    m_binding.bind(comboFontSize, comboFontSize->findText(QString::number(m_font.pointSize())),
                   [this](int) { m_font.setPointSize(comboFontSize->currentText().toInt()); });
    m_binding.bind(cbBold, m_font.bold(), [this](bool on) { m_font.setBold(on); });
    m_binding.bind(cbItalic, m_font.italic(), [this](bool on) { m_font.setItalic(on); });
    m_binding.bind(cbUnderline, m_font.underline(), [this](bool on) { m_font.setUnderline(on); });
    m_binding.bind(cbStrikeout, m_font.strikeOut(), [this](bool on) { m_font.setStrikeOut(on); });
}

void VERDPageDialog::bindPaper()
{
    // The spin boxes are bound to this copy through the references that rwidth() and rheight()
    // return, so both sides are up to date when applyChanges passes it to setPaperSize.
    m_paperSize = m_option->pageSizeMM();
    // There is nothing to write here, since applyChanges reads the name from the combo box. The
    // box is bound all the same, so that it belongs to the group whose apply() decides whether
    // setPaperSize is called.
    m_paperBinding.bind(comboPageSize, comboPageSize->findText(PageOption::paperSizeToName(m_option->paperSize())), [](int) { });
    // Any orientation other than Portrait is shown as landscape. It is written while the paper
    // binding is applied, and thus before setPaperSize.
    m_paperBinding.bind(radioL, m_option->pageOrientation() != VERadizoPrinter::Portrait, [this](bool landscape) {
        m_option->setOrientation(landscape ? VERadizoPrinter::Landscape : VERadizoPrinter::Portrait);
    });
    m_paperBinding.bind(spWidth, m_paperSize.rwidth());
    m_paperBinding.bind(spHeight, m_paperSize.rheight());
    enablePaperSize();
    bindOption(cbEndless, &PageOption::isEndless, &PageOption::setEndless);
    bindOption(spTop, &PageOption::topMarginMM, &PageOption::setTopMarginMM);
    bindOption(spBottom, &PageOption::bottomMarginMM, &PageOption::setBottomMarginMM);
    bindOption(spLeft, &PageOption::leftMarginMM, &PageOption::setLeftMarginMM);
    bindOption(spRight, &PageOption::rightMarginMM, &PageOption::setRightMarginMM);
}

// Width and height can be typed only for the entry CUSTOM. For other papers they just show the
// size that pageSizeChanged found.
void VERDPageDialog::enablePaperSize()
{
    const bool custom = comboPageSize->currentText() == QLatin1String("CUSTOM");
    spWidth->setEnabled(custom);
    spHeight->setEnabled(custom);
}

void VERDPageDialog::pageSizeChanged(QString const &name)
{
    enablePaperSize();
    VERadizoPrinter::PageSize id = VERadizoPrinter::A4;
    // A size with negative sides is invalid. If the call below leaves it so, the spin boxes keep
    // their numbers.
    QSizeF size(-1, -1);
    // Takes the orientation from the radio button and not from the options, which don't have the
    // user's choice before applyChanges. The call needs a variable for the id, but only the size
    // is used here.
    PageOption::setPaperSizeByName(name, radioP->isChecked() ? VERadizoPrinter::Portrait : VERadizoPrinter::Landscape, id, size);
    if (!size.isValid())
        return;
    spWidth->setValue(size.width());
    spHeight->setValue(size.height());
}

void VERDPageDialog::bindBands()
{
    using D = VERadizoDef;
    // Pointers to the definition's methods let one loop treat the four bands alike. A band needs
    // its getter, add and remove in the same row.
    const struct {
        QCheckBox *present;
        QDoubleSpinBox *height;
        VERadizoSection *(D::*section)() const;
        VERadizoSection *(D::*add)();
        void (D::*remove)();
    } bands[] = {
        {cbPageHeader, sbPH, &D::pageHeader, &D::addPageHeader, &D::removePageHeader},
        {cbPageFooter, sbPF, &D::pageFooter, &D::addPageFooter, &D::removePageFooter},
        {cbReportHeader, sbRH, &D::reportHeader, &D::addReportHeader, &D::removeReportHeader},
        {cbReportFooter, sbRF, &D::reportFooter, &D::addReportFooter, &D::removeReportFooter},
    };
    VERadizoDef *def = m_document->reportDef();
    for (auto const &band : bands) {
        VERadizoSection *section = (def->*band.section)();
        // Without a section there is no height to bind to; the check box's writer then takes the
        // height from the spin box.
        if (section)
            m_binding.bind(band.height, section->height);              // written before the check box can delete the section
        // Captures a copy of the table row, as the table is gone when the writer runs. The height
        // is read at that time, so it includes what the user typed after checking the box.
        m_binding.bind(band.present, section != nullptr, [def, band](bool present) {
            if (present)
                (def->*band.add)()->height = band.height->value();
            else
                (def->*band.remove)();
        });
        // clicked is sent for the user's clicks and not for setChecked, so loading a report
        // changes no height. Checking a band with height 0 proposes 10, while a height of 25
        // stays.
        connect(band.present, &QCheckBox::clicked, band.height, [height = band.height](bool on) {
            if (on && height->value() == 0)
                height->setValue(10);                   // no item fits into a band without height
        });
    }
    bindOption(sbZoneSpacing, &PageOption::zoneSpacing, &PageOption::setZoneSpacing);
    bindOption(cbZoneBreak, &PageOption::zonesAreBreakable, &PageOption::setZonesAreBreakable);
}

void VERDPageDialog::bindLanguages()
{
    addLanguages(m_option->languages());
    // One radio button decides between the two roles: if it isn't checked, the default language is
    // used.
    m_binding.bind(rbLeaveBlank, m_option->languageRole() == PageOption::LeaveBlank, [this](bool blank) {
        m_option->setLanguageRole(blank ? PageOption::LeaveBlank : PageOption::UseDefaultLanguage);
    });
}

void VERDPageDialog::bindTableOfContents()
{
    using S = VERadizoSection;
    bindOption(cbTocGen, &PageOption::isTableOfContentsGeneration, &PageOption::setTableOfContentsGeneration);
    bindOption(cbTocReset, &PageOption::isTableOfContentsReset, &PageOption::setTableOfContentsReset);
    bindOption(lineEditTocFileName, &PageOption::tableOfContentsFileName, &PageOption::setTableOfContentsFileName);
    const QVector<std::pair<QCheckBox *, int>> boxes {{cbTocInclDT, S::Detail}, {cbTocInclGF, S::GroupFooter},
        {cbTocInclGH, S::GroupHeader}, {cbTocInclRF, S::ReportFooter}, {cbTocInclRH, S::ReportHeader}};
    // The boxes share this writer, which builds the whole list anew from their current states, so
    // it doesn't matter how often or in which order it runs. With only the boxes for group header
    // and report footer checked, the list becomes {GroupFooter's successor in the table,
    // GroupHeader, then ReportFooter}. A section type without a box is dropped.
    const auto writeAll = [this, boxes](bool) {
        QList<int> types;
        for (auto const &[box, type] : boxes) {
            if (box->isChecked())
                types.append(type);
        }
        m_option->setTableOfContentsSectionTypes(types);
    };
    for (auto const &[box, type] : boxes)
        m_binding.bind(box, m_option->tableOfContentsSectionTypes().contains(type), writeAll);
}

void VERDPageDialog::bindLabels()
{
    // Reads the option at each call, so each of the two writers below keeps what the other has
    // stored.
    const auto size = [this] { return m_option->labelSize().expandedTo({0, 0}); };     // a size that was never set is negative
    // Starting from a size that was never set, a width of 70 is stored as 70 x 0, and a height of
    // 30 then makes it 70 x 30.
    m_binding.bind(wLabelWidth, size().width(), [this, size](double mm) { m_option->setLabelSize({mm, size().height()}); });
    m_binding.bind(wLabelHeight, size().height(), [this, size](double mm) { m_option->setLabelSize({size().width(), mm}); });
    bindOption(wLabelHGap, &PageOption::labelHorizontalGap, &PageOption::setLabelHorizontalGap);
    bindOption(wLabelVGap, &PageOption::labelVerticalGap, &PageOption::setLabelVerticalGap);
    bindOption(wLabelRows, &PageOption::labelRowCount, &PageOption::setLabelRowCount);
    bindOption(wLabelColumns, &PageOption::labelColumnCount, &PageOption::setLabelColumnCount);
    m_binding.bind(wLabelDirectionV, m_option->labelDirection() == VERadizoTypes::Vertical, [this](bool vertical) {
        m_option->setLabelDirection(vertical ? VERadizoTypes::Vertical : VERadizoTypes::Horizontal);
    });
}

// A language without a name is listed by its code.
void VERDPageDialog::addLanguages(QString const &codes)
{
    // Skipping empty parts means that an empty string adds nothing, for example when comboLang has
    // no current entry.
    for (QString const &code : codes.split(QLatin1Char(','), Qt::SkipEmptyParts)) {
        // The list is read again for each code, so "en,es,en" adds two entries. Splitting it
        // compares whole codes, where a plain text search would find "fi" in "fil".
        if (languages().split(QLatin1Char(',')).contains(code))
            continue;
        // A code that the combo box doesn't know gives the index -1, for which itemText is empty.
        const QString name = comboLang->itemText(comboLang->findData(code));
        // Passing the list to the constructor appends the entry and makes the list its owner.
        auto *entry = new QListWidgetItem(QIcon(":/designer/images/24x24/language.png"), name.isEmpty() ? code : name, listLang);
        // The code is kept apart from the text shown, and languages() reads only the code.
        entry->setData(Qt::UserRole, code);
    }
}

// Joins the codes in the order of the rows, in the form that addLanguages takes. An empty list
// gives an empty string.
QString VERDPageDialog::languages() const
{
    QStringList codes;
    for (int row = 0; row < listLang->count(); row++)
        codes.append(listLang->item(row)->data(Qt::UserRole).toString());
    return codes.join(QLatin1Char(','));
}

void VERDPageDialog::moveLangItem(int delta)
{
    const int row = listLang->currentRow();
    if (row < 0)
        return;
    // Keeps the target inside the list: the first entry moved up, or the last moved down, is put
    // back where it was.
    const int target = qBound(0, row + delta, listLang->count() - 1);
    // The target counts in the list without the moved entry. In a list of three, moving row 1 down
    // takes it out and inserts it at 2, which is the end of the remaining two.
    listLang->insertItem(target, listLang->takeItem(row));
    // Taking the entry out made another one current. Selecting it again lets repeated clicks move
    // the same entry.
    listLang->setCurrentRow(target);
}

// Shows only the first fault found. The file name for the table of contents is checked for every
// report type, the rest only for labels. The type is compared by index, so the entries of
// comboReportType must stand in the order of the enum.
bool VERDPageDialog::checkValidation() const
{
    QString fault;
    if (cbTocGen->isChecked() && !EsNombrePlano(lineEditTocFileName->text()))
        fault = tr("Please name the table of contents file without a folder. It is written into %1.").arg(QDir::tempPath());
    else if (comboReportType->currentIndex() != VERadizoTypes::Label)
        return true;
    else if (wLabelHeight->value() == 0 || wLabelWidth->value() == 0)
        fault = tr("Label size must be valid, please set label settings correctly.");
    else if (wLabelColumns->value() == 0 || wLabelRows->value() == 0)
        fault = tr("Please set the number of label rows and columns.");
    else if (cbPageHeader->isChecked() || cbPageFooter->isChecked() || cbReportHeader->isChecked() || cbReportFooter->isChecked())
        fault = tr("In label mode the headers and footers are not allowed sections.");
    if (!fault.isEmpty())
        QMessageBox::warning(nullptr, tr("Settings error"), fault);
    return fault.isEmpty();
}

void VERDPageDialog::accept()
{
    VERadizoDef const *def = m_document->reportDef();
    QList<VERadizoSection *> removed;
    // Gathers the bands whose boxes aren't checked while the definition still has them. A band
    // that the report didn't have before is in the list as a null pointer.
    for (auto const &[box, section] : {std::pair(cbPageHeader, def->pageHeader()), {cbPageFooter, def->pageFooter()},
                                       {cbReportHeader, def->reportHeader()}, {cbReportFooter, def->reportFooter()}}) {
        if (!box->isChecked())
            removed.append(section);
    }
    // Validation comes first, so the user isn't asked about removing bands while the input is
    // still invalid. If either check fails, the dialog stays open with its input.
    if (checkValidation() && m_document->mayRemove(removed, this))
        QDialog::accept();
}

// A label that has no text in the new default language gets its text in the old default language.
void VERDPageDialog::changeLanguages()
{
    // The default language may change with the list, so it is read before and after the new list
    // is set.
    const QString before = m_option->defaultLanguage();
    m_option->setLanguages(languages());
    const QString now = m_option->defaultLanguage();
    if (now == before)
        return;
    for (VERadizoSection *section : m_document->reportDef()->sections()) {
        for (VERadizoItem *item : section->itemsBottomToTop()) {
            auto *label = dynamic_cast<VERadizoLabelItem *>(item);
            // Texts that exist in the new language are kept. If the default changes from en to es,
            // a label with "Total" in en and nothing in es gets "Total" in es as well.
            if (label && label->labelData()->translations.value(now).isEmpty())
                label->setText(label->labelData()->translations.value(before), now);
        }
    }
}

// Counts the items that start at or behind the right edge. With a width of 190, an item at x = 190
// counts, but one at x = 180 that is 50 wide doesn't.
static int itemsBeyondTheEdge(VERDDocument const *document)
{
    const double edge = document->purePageWidth();
    int count = 0;
    for (VERadizoSection const *section : document->reportDef()->sections()) {
        for (VERadizoItem const *item : section->itemsBottomToTop())
            count += item->itemData()->metricPos.x() >= edge;
    }
    return count;
}

void VERDPageDialog::applyChanges()
{
    // Must be counted before the paper changes, as it is compared with the count for the new page.
    const int beyondBefore = itemsBeyondTheEdge(m_document);
    if (m_paperBinding.apply())
        m_option->setPaperSize(comboPageSize->currentText(), m_paperSize);
    m_binding.apply();
    // Must follow m_binding.apply(), whose writers put the user's choices into m_font.
    m_option->setDefaultFont(m_font);
    changeLanguages();
    m_document->updateSectionsByReportDef();
    m_document->updatePageSettings();
    m_document->setDocumentModified();
    // Warns only if the change pushed more items out, but names all of them: with 2 before and 5
    // now it reports 5, and with 5 before and after it stays silent.
    if (const int beyond = itemsBeyondTheEdge(m_document); beyond > beyondBefore) {
        QMessageBox::warning(this, windowTitle(), tr("Items beyond the edge of the new page, neither shown nor printed: %1.\n"
                                                     "A wider page brings them back.").arg(beyond), QMessageBox::Ok);
    }
}
