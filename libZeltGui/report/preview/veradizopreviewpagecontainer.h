#pragma once
#include <QVector>
#include <QWidget>
#include <optional>

class VERadizoPreviewOutput;
class VERadizoPreviewPage;

// The pages that are on the screen: one, two side by side, or all in a column. It takes the size that they need.
class VERadizoPreviewPageContainer : public QWidget
{
    Q_OBJECT
public:
    enum ShowType : int { Single, Double, Continous, ViewSingle = Single, ViewDouble = Double, ViewContinuous = Continous };

    explicit VERadizoPreviewPageContainer(QWidget *parent = nullptr);

    void setOutput(VERadizoPreviewOutput *output);      // not owned; another one starts at 100 %
    void setShowType(ShowType type);
    ShowType showType() const { return m_showType; }
    void loadPage(int pageNo);                          // from 1; in the column all are there already
    void scale(double factor);
    double currentScaleFactor() const { return m_scaleFactor; }
    void setMargins(int left, int right, int top, int bottom) { m_margins = QMargins(left, top, right, bottom); }
    void setAllPageSize(QSizeF const &sizeMM);
    void createPages(bool layout);
    void updateSizeAndPos();
    void updatePages() { }                              // it and the next one are there for who calls them
    double maxPageWidth() const { return 0.0; }

    int numPagesOnScreen() const { return m_pages.size(); }
    VERadizoPreviewPage *page(int index);
    int pagePosition(int index) const;                  // its top less its height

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
    int m_firstPage = 1;                                // the number of the first one on the screen
    std::optional<QSizeF> m_sizeOfAll;                  // instead of that of each
    QVector<VERadizoPreviewPage *> m_pages;             // null until somebody needs it
    QVector<QRect> m_places;
    VERadizoPreviewOutput *m_output = nullptr;
};
