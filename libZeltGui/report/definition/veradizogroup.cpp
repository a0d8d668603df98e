/*
 * Detects group changes by comparing each record's value with the one before it. reset() puts a
 * marker in place of the previous value.
 */
#include "veradizogroup.h"
#include "report/data/veradizodatasource.h"
#include "veradizosection.h"

void VERadizoGroup::reset()
{
    m_currentValue = QStringLiteral("**CC**");
    m_groupChanged = true;
    m_currentMetaInfo.firstValue.clear();
    m_currentMetaInfo.lastValue.clear();
    m_counter = 0;
}

void VERadizoGroup::setValue(QString const &value)
{
    const int row = m_detail && m_detail->dataSource ? m_detail->dataSource->currentRow() : -1;
    // The values A, A, B give the counter 1, 2, 1 and a change at the first A and at B.
    m_groupChanged = value != m_currentValue;
    if (m_groupChanged) {
        // Saved before the new first value overwrites it, so lastMetaInfo() describes the group
        // that has just ended.
        m_lastMetaInfo = m_currentMetaInfo;
        m_currentMetaInfo.firstValue = value;
        m_currentMetaInfo.firstRow = row;
        m_counter = 1;
    } else {
        m_currentMetaInfo.lastValue = value;
        m_currentMetaInfo.lastRow = row;
        m_counter++;
    }
    m_currentValue = value;
}
