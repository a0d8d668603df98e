/*
 * Keeps the paper id, orientation and page size in step and converts settings to and from the
 * words used for them. The paper setters end in setPaperSizeByName(), which looks the name up in
 * one table of portrait sizes and swaps the sides for landscape. The other functions set the
 * default font and the languages, and fall back to usable values for empty or non-positive input.
 */
#include "veradizopageoption.h"
#include "veradizowords.h"

// The index of a word is cast to VERadizoTypes::ReportType, so the words must keep the order of
// that enumeration.
static char const *const reportTypeWords[] = {"report", "textdoc", "label"};

static QVector<VERadizoPageOption::PageData> const &namedPapers()
{
    using P = VERadizoPrinter;
    // Sizes in millimetres before any swap for landscape. CUSTOM must stay the last row, because
    // paperSizeToName() falls back to it; its -1 means that it brings no size of its own.
    static const QVector<VERadizoPageOption::PageData> papers = {
        {"A0", P::A0, 841, 1189},    {"A1", P::A1, 594, 841},         {"A2", P::A2, 420, 594},
        {"A3", P::A3, 297, 420},     {"A4", P::A4, 210, 297},         {"A5", P::A5, 148, 210},
        {"A6", P::A6, 105, 148},     {"A7", P::A7, 74, 105},          {"A8", P::A8, 52, 74},
        {"A9", P::A9, 37, 52},       {"B0", P::B0, 1030, 1456},       {"B1", P::B1, 728, 1030},
        {"B10", P::B10, 32, 45},     {"B2", P::B2, 515, 728},         {"B3", P::B3, 364, 515},
        {"B4", P::B4, 257, 364},     {"B5", P::B5, 182, 257},         {"B6", P::B6, 128, 182},
        {"B7", P::B7, 91, 128},      {"B8", P::B8, 64, 91},           {"B9", P::B9, 45, 64},
        {"C5", P::C5E, 163, 229},    {"COMM10E", P::Comm10E, 105, 241},
        {"DLE", P::DLE, 110, 220},   {"EXECUTIVE", P::Executive, 191, 254},
        {"FOLIO", P::Folio, 210, 330},   {"LEDGER", P::Ledger, 432, 279},     {"LEGAL", P::Legal, 216, 356},
        {"LETTER", P::Letter, 216, 279}, {"TABLOID", P::Tabloid, 279, 432},   {"CUSTOM", P::Custom, -1, -1},
    };
    return papers;
}

void VERadizoPageOption::setReportType(QString const &name)
{
    m_reportType = VERadizoTypes::ReportType(wordToIndex(reportTypeWords, name, VERadizoTypes::Report, Qt::CaseInsensitive));
}

QString VERadizoPageOption::reportTypeName() const
{
    return indexToWord(reportTypeWords, m_reportType);
}

void VERadizoPageOption::setPaperSize(VERadizoPrinter::PageSize id)
{
    setPaperSize(id, m_orientation);
}

void VERadizoPageOption::setPaperSize(VERadizoPrinter::PageSize id, VERadizoPrinter::Orientation orientation)
{
    m_paperSize = id;
    m_orientation = orientation;
    adjustPageSize();
}

void VERadizoPageOption::setOrientation(VERadizoPrinter::Orientation orientation)
{
    setPaperSize(m_paperSize, orientation);
}

void VERadizoPageOption::swapOrientation()
{
    setOrientation(m_orientation == VERadizoPrinter::Portrait ? VERadizoPrinter::Landscape : VERadizoPrinter::Portrait);
}

void VERadizoPageOption::adjustPageSize()
{
    // The members are also the output parameters. The id is turned into a name first, so an id
    // that the table doesn't have becomes Custom here.
    setPaperSizeByName(paperSizeToName(m_paperSize), m_orientation, m_paperSize, m_pageSize);
}

void VERadizoPageOption::setPaperSize(QString const &name, QSizeF const &size)
{
    // An invalid size serves as a marker: it stays invalid, even when swapped, unless the name
    // brings a size from the table.
    m_pageSize = QSizeF(-1, -1);
    setPaperSizeByName(name, m_orientation, m_paperSize, m_pageSize);
    if (!m_pageSize.isValid()) {
        // Taken as it is, without a swap for landscape, so the caller must pass the width and
        // height as printed.
        m_pageSize = size;
        m_paperSize = VERadizoPrinter::Custom;
    }
}

void VERadizoPageOption::setPaperSizeByName(QString const &name, VERadizoPrinter::Orientation orientation,
                                            VERadizoPrinter::PageSize &id, QSizeF &sizeMM)
{
    for (PageData const &paper : namedPapers()) {
        if (paper.name.compare(name, Qt::CaseInsensitive) != 0)
            continue;
        id = paper.id;
        // CUSTOM sets the id but keeps the size passed in. An unknown name changes neither.
        if (paper.width > 0)
            sizeMM = QSizeF(paper.width, paper.height);
    }
    // Applies to whatever size is there now: A4 becomes 297 x 210, and a custom 100 x 50 becomes
    // 50 x 100.
    if (orientation == VERadizoPrinter::Landscape)
        sizeMM.transpose();
}

QString VERadizoPageOption::paperSizeToName(VERadizoPrinter::PageSize id)
{
    for (PageData const &paper : namedPapers()) {
        if (paper.id == id)
            return paper.name;
    }
    return namedPapers().last().name;
}

void VERadizoPageOption::loadPageDataVector(QVector<PageData> &papers)
{
    papers += namedPapers();
}

QSizeF VERadizoPageOption::purePageSize() const
{
    // With the default A4 page and margins this gives 170 x 267. Margins larger than the page give
    // a negative size.
    return m_pageSize - QSizeF(m_leftMargin + m_rightMargin, m_topMargin + m_bottomMargin);
}

void VERadizoPageOption::setDefaultFontSize(int points)
{
    // QFont accepts only point sizes above 0. A text that isn't a number arrives here as 0 and
    // leaves the font as it was.
    if (points > 0)
        m_defaultFont.setPointSize(points);
}

void VERadizoPageOption::setDefaultFontStyle(QString const &letters)
{
    // A missing letter switches its style off, so "BI" also removes underline and strikeout. Only
    // capital letters count.
    m_defaultFont.setBold(letters.contains(QLatin1Char('B')));
    m_defaultFont.setItalic(letters.contains(QLatin1Char('I')));
    m_defaultFont.setUnderline(letters.contains(QLatin1Char('U')));
    m_defaultFont.setStrikeOut(letters.contains(QLatin1Char('S')));
}

QString VERadizoPageOption::defaultFontStyle() const
{
    QString letters;
    if (m_defaultFont.bold())
        letters += QLatin1Char('B');
    if (m_defaultFont.italic())
        letters += QLatin1Char('I');
    if (m_defaultFont.underline())
        letters += QLatin1Char('U');
    if (m_defaultFont.strikeOut())
        letters += QLatin1Char('S');
    return letters;
}

void VERadizoPageOption::setLanguages(QString const &codes)
{
    m_languages = codes.isEmpty() ? QStringLiteral("00") : codes;
    // Keeps the current language if the new list still has it. With "00" current, the list "en,es"
    // makes "en" current.
    if (!m_languages.contains(m_currentLanguage))
        m_currentLanguage = defaultLanguage();
}
