#pragma once
#include <QList>
#include <QMap>
#include <QSizeF>

class VERadizoDirector;
class VERadizoEvaluator;
class VERadizoGroup;
class VERadizoItem;
class VERadizoOutput;
class VERadizoPageOption;
class VERadizoSection;

// Prints one section, once. A section of automatic height consists of zones, one below the other: the
// items with the same zone number. Each zone is as high as its content. Breakable zones may continue on
// the next pages. Lengths are in millimetres.
class VERadizoSectionDirector
{
public:
    struct VERadizoZone {
        double height() const { return bottom - top; }

        double top = 0;                                 // relative to the section
        double bottom = 0;
        QList<VERadizoItem *> items;                    // those that are printed, in the section's order
    };

    VERadizoSectionDirector(VERadizoDirector *director, VERadizoSection *section, VERadizoGroup *group = nullptr);

    void setSecondAttempt(bool on) { m_secondAttempt = on; }            // see VERadizoEvaluator::setSecondAttempt()
    bool renderSection();                               // false: it doesn't fit; also true if it isn't printed
    bool simpleRenderSection();                         // for page footers: doesn't test the space or move the position
    bool isWanted();                                    // true: it is shown, and its condition holds

private:
    void aloneSectionProtection();
    bool checkSpace(double height);
    bool evaluateItem(VERadizoItem *item);
    void paintItem(VERadizoItem *item);
    bool paintItems();
    void renderItems();
    void paintAlternateRowBackground(double height);
    void addSectionInfo(double height);

    bool loadZones();
    bool measureZones();
    bool checkZoneSpace(VERadizoZone &zone);
    void renderZones();
    void renderZoneItems(VERadizoZone const &zone);
    bool continueZone(VERadizoZone const &zone);
    QSizeF staticSectionMetricSize() const;
    QSizeF autoSectionMetricSize() const;
    QSizeF zoneMetricSize(VERadizoZone const &zone) const;

    VERadizoDirector *m_director;
    VERadizoSection *m_section;
    VERadizoGroup *m_group;                             // null outside groups, and for repeated headers
    VERadizoOutput *m_output;
    VERadizoEvaluator *m_evaluator;
    VERadizoPageOption const *m_option;
    bool m_secondAttempt = false;
    double m_totalHeight = 0;                           // total height of all zones
    QMap<int, VERadizoZone> m_zones;
};
