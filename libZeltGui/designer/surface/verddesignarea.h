#pragma once
#include <QGraphicsView>

class VERDDesignSection;
class VERDDocument;
class VERDMainWindow;
class VERDSectionScene;

// View of a section's scene. Zooming changes only the view, not the coordinates in the scene.
class VERDDesignArea : public QGraphicsView
{
    Q_OBJECT
public:
    VERDDesignArea(VERDMainWindow *mainWindow, VERDDocument *document, VERDDesignSection *parent);

    void setReportSection(VERDSectionScene *scene);
    VERDSectionScene *sectionScene() const { return m_scene; }
    VERDDocument *reportDocument() const { return m_document; }
    VERDMainWindow *mainWindow() const { return m_mainWindow; }
    void applyToolState();                              // sets drag mode and cursor for the current tool

    // Zoom levels: -10 shows the whole scene, 0 is the real size, 10 is four times as large.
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
