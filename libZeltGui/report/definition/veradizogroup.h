/*
 * Follows the value of a group expression from record to record and tells when a new group begins.
 * setValue() compares each value with the one before and updates the change flag, the counter and
 * the row range together, so read them before the next record is passed in. The settings and the
 * print flags are stored here for the callers; the class itself doesn't act on them.
 */
#pragma once
#include <QString>

class VERadizoSection;

// A group: consecutive records of a detail section for which an expression has the same value.
class VERadizoGroup
{
public:
    // Rows are those of the detail's data source, or -1 without a source. The record that begins a
    // group sets the first row and value; records that repeat the value move the last ones
    // forward.
    struct GroupMetaInfo {
        int firstRow = -1;
        int lastRow = -1;
        QString firstValue;
        QString lastValue;
    };

    // Without reset() the current value would start empty, and a first record with an empty value
    // wouldn't count as a change.
    VERadizoGroup() { reset(); }

    void reset();                                       // the next record begins a group, whatever its value
    void setValue(QString const &value);                // call it once for each record
    QString value() const { return m_currentValue; }
    QString currentValue() const { return m_currentValue; }
    int counter() const { return m_counter; }
    GroupMetaInfo const &currentMetaInfo() const { return m_currentMetaInfo; }
    // The copy made at the latest change of value. reset() leaves it as it is.
    GroupMetaInfo const &lastMetaInfo() const { return m_lastMetaInfo; }
    // Overrides the result of the latest setValue(); the next setValue() computes the flag anew.
    void setGroupChanged(bool changed) { m_groupChanged = changed; }
    bool isGroupChanged() const { return m_groupChanged; }

    VERadizoSection *header() const { return m_header; }
    VERadizoSection *footer() const { return m_footer; }
    VERadizoSection *detail() const { return m_detail; }

    void setId(QString const &id) { m_groupId = id; }
    QString groupId() const { return m_groupId; }
    void setGroupExp(QString const &expression) { m_expression = expression; }
    QString expression() const { return m_expression; }
    void setPageBreakExp(QString const &expression) { m_pageBreakExp = expression; }
    QString pageBreakExp() const { return m_pageBreakExp; }
    void setResetVarList(QString const &ids) { m_resetVarList = ids; }
    QString resetVarList() const { return m_resetVarList; }
    void setReprintHeaderOnNextPage(bool on) { m_repeatHeaderOnNextPage = on; }
    bool repeatHeaderOnNextPage() const { return m_repeatHeaderOnNextPage; }
    void setStartsOnNewPage(bool on) { m_startsOnNewPage = on; }
    bool startsOnNewPage() const { return m_startsOnNewPage; }
    void setNestedLevel(short level) { m_nestedLevel = level; }
    short nestedLevel() const { return m_nestedLevel; }                 // 0 is the outermost

    void setInitialPrintDone(bool done) { m_initialPrintDone = done; }
    bool initialPrintDone() const { return m_initialPrintDone; }
    void setPrintLock(bool locked) { m_printLock = locked; }
    bool printLock() const { return m_printLock; }

private:
    friend class VERadizoDef;                           // sets the pointers to the three sections

    // The group doesn't own the sections and never deletes them. All three are null until they are
    // set, and setValue() accepts a null detail.
    VERadizoSection *m_header = nullptr;
    VERadizoSection *m_footer = nullptr;
    VERadizoSection *m_detail = nullptr;
    bool m_groupChanged = true;
    bool m_startsOnNewPage = false;
    bool m_repeatHeaderOnNextPage = false;
    bool m_initialPrintDone = false;
    bool m_printLock = false;
    short m_nestedLevel = 0;
    // Records counted in the current group: 0 after reset(), 1 at the record that begins a group.
    int m_counter = 0;
    QString m_groupId;
    QString m_expression;
    QString m_currentValue;
    QString m_resetVarList;
    QString m_pageBreakExp;
    GroupMetaInfo m_currentMetaInfo;
    GroupMetaInfo m_lastMetaInfo;
};
