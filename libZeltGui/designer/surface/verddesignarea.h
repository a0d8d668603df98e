#pragma once
#include <QGraphicsView>

class VERDDesignSection;
class VERDDocument;
class VERDMainWindow;
class VERDSectionScene;

// The view of a section's scene. The zoom is only here: the scene keeps its pixels.
class VERDDesignArea : public QGraphicsView
{
    Q_OBJECT
public:
    VERDDesignArea(VERDMainWindow *mainWindow, VERDDocument *document, VERDDesignSection *parent);

    void setReportSection(VERDSectionScene *scene);
    VERDSectionScene *sectionScene() const { return m_scene; }
    VERDDocument *reportDocument() const { return m_document; }
    VERDMainWindow *mainWindow() const { return m_mainWindow; }
    void applyToolState();                              // the drag mode and the cursor of the window's tool

    // Levels go from -10, at which the whole scene is in view, over 0, the real size, to 10, four times that.
    int zoomLevel() const { return m_zoomLevel; }
    double zoomScale() const { return m_zoomScale; }
    double calculateScaleFor(int level) const;
    int calculateZoomLevelFor(double scale) const;
    void zoomLike(VERDDesignArea const *other) { setZoom(other->m_zoomLevel, other->m_zoomScale); }

public slots:
    void setZoomLevel(int level);
    void zoomIn();
    void zoomOut();                                     // never below the real size
    void zoomFull();
    void zoomOne();
    void zoomFit();

signals:
    void zoomLevelChanged(int level);
    void zoomScaleChanged(double scale);
    void sectionClickFocus();
    void mouseMoved(QPoint position);

protected:
    void mousePressEvent(QMouseEvent *event) override;
    void mouseMoveEvent(QMouseEvent *event) override;
    void focusInEvent(QFocusEvent *event) override;
    void wheelEvent(QWheelEvent *event) override;

private:
    void setZoom(int level, double scale);
    double shrinkAtLowestLevel() const;

    VERDMainWindow *m_mainWindow;
    VERDDocument *m_document;
    VERDDesignSection *m_band;
    VERDSectionScene *m_scene = nullptr;
    int m_zoomLevel = 0;
    double m_zoomScale = 1;
};
