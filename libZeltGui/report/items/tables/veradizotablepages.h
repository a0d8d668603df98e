#pragma once
#include <QString>

class QPainter;
class VERadizoAbstractDirector;
class VERadizoItem;
class VERadizoOutput;

// The pages under a table or cross table while it prints: they run on below their rectangle and break pages themselves.
// Lengths are pixels of the output.
class VERadizoTablePages
{
public:
    VERadizoTablePages(VERadizoItem const *item, VERadizoOutput *output);       // the item needs its director

    // Without end on an endless output and in the page's own header and footer, which cannot break it.
    static double spaceToBottom(VERadizoItem const *item, VERadizoOutput *output, double top);
    bool fits(double top, double height) const { return height <= spaceToBottom(m_item, m_output, top); }
    double breakPage();                                 // answers the top of the new page's body
    bool isStopped() const;                             // the run has failed, or ended while the table printed
    bool isDrawn() const;                               // not while pages are counted, nor on one outside the range
    void fail(QString const &message);
    void continueBelow(double bottom);

    static void paintPlaceholder(QPainter *painter, VERadizoItem *item, QString const &text);      // with the painter's pen

private:
    VERadizoItem const *m_item;
    VERadizoOutput *m_output;
    VERadizoAbstractDirector *m_director;
    bool m_finishedBefore;                              // the data may have ended before the report's footer prints
};
