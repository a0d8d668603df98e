#pragma once
#include <QIcon>
#include <QWidget>

class VERDDesignArea;
class VERDDocument;
class VERDMainWindow;
class VERDRuler;
class VERDSectionScene;

class VERDSectionTitle : public QWidget
{
    Q_OBJECT
public:
    explicit VERDSectionTitle(QWidget *parent);

    void setText(QString const &text);
    QString text() const { return m_text; }
    void setIcon(QIcon const &icon);

protected:
    void paintEvent(QPaintEvent *event) override;

private:
    QIcon m_icon;
    QString m_text;
};

// Bar below a band. The user drags it to change the band's height.
class VERDResizerBar : public QWidget
{
    Q_OBJECT
public:
    explicit VERDResizerBar(QWidget *parent);

signals:
    void barDragged(int distance);                      // pixels below the point where the bar was pressed

protected:
    void mousePressEvent(QMouseEvent *event) override;
    void mouseMoveEvent(QMouseEvent *event) override;
    void paintEvent(QPaintEvent *event) override;

private:
    int m_pressY = 0;
};

// The band of a section: a title, a ruler, the design area, and a bar to change the height.
class VERDDesignSection : public QWidget
{
    Q_OBJECT
public:
    VERDDesignSection(VERDMainWindow *mainWindow, VERDDocument *document, QWidget *parent);

    void setSectionScene(VERDSectionScene *scene);
    VERDSectionScene *sectionScene() const { return m_scene; }
    VERDDesignArea *designArea() const { return m_area; }
    VERDSectionTitle *title() const { return m_title; }
    void setTitle(QString const &text);
    void setTitle(QString const &text, QIcon const &icon);

    void setResizable(bool resizable);                  // false: the user can't change the height
    void setHeightMM(double mm);                        // also sets the section's height
    void showHeightMM(double mm);                       // changes only the band, not the section
    void setWidthMM(double mm);
    void updateSceneRect();                             // scrolls back to the origin

    void setHeaderSection(VERDDesignSection *band) { m_headerSection = band; }
    VERDDesignSection *headerSection() const { return m_headerSection; }
    void setFooterSection(VERDDesignSection *band) { m_footerSection = band; }
    VERDDesignSection *footerSection() const { return m_footerSection; }

signals:
    void sectionResized(QSize const &size);

public slots:
    void resizeBarDragged(int distance);

protected:
    void showEvent(QShowEvent *event) override;

private:
    int frameHeight() const;
    int leastPixels() const;
    int zoomedPixels(double mm) const;

    VERDDocument *m_document;
    VERDSectionTitle *m_title;
    VERDRuler *m_ruler;
    VERDDesignArea *m_area;
    VERDResizerBar *m_resizer;
    VERDSectionScene *m_scene = nullptr;                // owned by the definition
    VERDDesignSection *m_headerSection = nullptr;
    VERDDesignSection *m_footerSection = nullptr;
};
