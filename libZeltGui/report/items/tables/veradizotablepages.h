#pragma once
#include <QString>

class QPainter;
class VERadizoAbstractDirector;
class VERadizoItem;
class VERadizoOutput;

// The pages on which a table or cross table is printed: these items continue below their rectangle, and break
// pages themselves. Lengths are in output pixels.
class VERadizoTablePages
{
public:
    VERadizoTablePages(VERadizoItem const *item, VERadizoOutput *output);       // the item's director must be set

    // Infinite on an endless output, and in page headers and footers, which can't break the page.
    static double spaceToBottom(VERadizoItem const *item, VERadizoOutput *output, double top);
    bool fits(double top, double height) const { return height <= spaceToBottom(m_item, m_output, top); }
    double breakPage();                                 // returns the top of the new page's body
    bool isStopped() const;                             // the run has failed, or ended while the table printed
    bool isDrawn() const;                               // false: counting pages, or the page isn't in the range
    void fail(QString const &message);
    void continueBelow(double bottom);

    static void paintPlaceholder(QPainter *painter, VERadizoItem *item, QString const &text);      // uses the painter's pen

private:
    VERadizoItem const *m_item;
    VERadizoOutput *m_output;
    VERadizoAbstractDirector *m_director;
    bool m_finishedBefore;                              // the director was already finished, as in a report footer
};
