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

// Places one section on the current page, once. A section of automatic height is a stack of zones: bands of the items that
// share a zone number, each as high as its content. Breakable zones may go on over the following pages. Lengths are mm.
class VERadizoSectionDirector
{
public:
    struct VERadizoZone {
        double height() const { return bottom - top; }

        double top = 0;                                 // in the section
        double bottom = 0;
        QList<VERadizoItem *> items;                    // those that print, in the section's order
    };

    VERadizoSectionDirector(VERadizoDirector *director, VERadizoSection *section, VERadizoGroup *group = nullptr);

    void setSecondAttempt(bool on) { m_secondAttempt = on; }            // it did not fit on the page before
    bool renderSection();                               // false: it does not fit; true also when it is left out
    bool simpleRenderSection();                         // the page footer: no test of space, and the position stays
    bool isWanted();                                    // shown, and its condition holds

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
    VERadizoGroup *m_group;                             // null for a repeated header too
    VERadizoOutput *m_output;
    VERadizoEvaluator *m_evaluator;
    VERadizoPageOption const *m_option;
    bool m_secondAttempt = false;
    double m_totalHeight = 0;                           // of the zones
    QMap<int, VERadizoZone> m_zones;
};
