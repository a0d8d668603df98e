#pragma once
#include <QVector>
#include <QWidget>
#include <optional>

class VERadizoPreviewOutput;
class VERadizoPreviewPage;

// Contains the pages on the screen: one, two side by side, or all in a column. Resizes itself to fit them.
class VERadizoPreviewPageContainer : public QWidget
{
    Q_OBJECT
public:
    enum ShowType : int { Single, Double, Continous, ViewSingle = Single, ViewDouble = Double, ViewContinuous = Continous };

    explicit VERadizoPreviewPageContainer(QWidget *parent = nullptr);

    void setOutput(VERadizoPreviewOutput *output);      // not owned; a new output is shown at 100 %
    void setShowType(ShowType type);
    ShowType showType() const { return m_showType; }
    void loadPage(int pageNo);                          // from 1; does nothing in the continuous view
    void scale(double factor);
    double currentScaleFactor() const { return m_scaleFactor; }
    void setMargins(int left, int right, int top, int bottom) { m_margins = QMargins(left, top, right, bottom); }
    void setAllPageSize(QSizeF const &sizeMM);
    void createPages(bool layout);
    void updateSizeAndPos();
    void updatePages() { }                              // this and maxPageWidth() are only for external callers
    double maxPageWidth() const { return 0.0; }

    int numPagesOnScreen() const { return m_pages.size(); }
    VERadizoPreviewPage *page(int index);
    int pagePosition(int index) const;                  // top of the page minus its height

protected:
    void paintEvent(QPaintEvent *event) override;

private:
    void fillPage(int index);
    void placePage(int index);
    QSizeF pageSizeMM(int index) const;

    QMargins m_margins {20, 10, 20, 10};
    int m_spacing = 10;
    ShowType m_showType = Single;
    double m_scaleFactor = 1;
    int m_firstPage = 1;                                // number of the first page on the screen
    std::optional<QSizeF> m_sizeOfAll;                  // replaces the size of each page
    QVector<VERadizoPreviewPage *> m_pages;             // null until the page is needed
    QVector<QRect> m_places;
    VERadizoPreviewOutput *m_output = nullptr;
};
