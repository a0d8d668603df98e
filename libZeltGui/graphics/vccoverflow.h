#pragma once
#include "palabras.h"
#include <QCache>
#include <QTimer>
#include <QWidget>
#include <functional>
#include <map>

struct VCCoverFlowItem
{
    QString szTitulo;
    QString szSubtitulo;
    QImage imagen;
    bool bNecesitaImagen = true;                          // painting the item emits needImage()
    bool bPedida = false;                                 // came after needImage(): can be dropped and requested again
};

// A row of pictures in perspective, the current one in front. It requests a picture only when it paints the item, and drops
// pictures that are far from the current one. So long lists need little memory. GUI thread only.
class VCCoverFlow : public QWidget
{
    Q_OBJECT
public:
    explicit VCCoverFlow(QWidget *pParent = nullptr) : VCCoverFlow(375, 300, pParent) {}
    VCCoverFlow(int nAncho, int nAlto, QWidget *pParent = nullptr);

    void InitSizes(int nAncho, int nAlto);                // size of the pictures
    QSize GetSizeImagen() const { return m_vacia.size(); }
    void InitFont(QFont const &fuente, QColor const &color);
    bool EsTituloVisible() const { return m_bTituloVisible; }
    void SetTituloVisible(bool bVisible);
    void SetSubtituloVisible(bool bVisible);

    int GetCuenta() const { return m_nCuenta; }
    int GetActual() const { return m_nActual; }           // also 0 if there are no items
    void AddItem() { InsertItems(m_nCuenta, 1); }
    void AddItems(int n) { InsertItems(m_nCuenta, n); }
    void InsertItems(int nIndex, int n);
    void RemoveItemAt(int nIndex);                        // no Insert or Remove function emits currentSelChanged()
    void RemoveAllItems();
    void SetImageItem(int nIndex, QImage const &imagen);  // null: no picture. Ignores a wrong index
    void SetTituloItem(int nIndex, QString const &szTitulo, QString const &szSubtitulo = QString());
    void RenuevaImagenes(int nPrimero, int nUltimo);      // requests them again; shows the old ones until then

    // If set, returns the titles: long lists don't have to store them. bEsperar: true for a search, which needs the actual
    // title; false for painting, which must not wait.
    std::function<QString(int nIndex, bool bEsperar)> m_titulo;

    QSize sizeHint() const override;

public slots:
    void AddItem(QString szTitulo, QImage image);
    void SelectNext();
    void SelectPrevious();
    void SelectAtIndex(int nIndex);
    void Buscar(QString szTxt);                           // selects the next title that begins so; ignores case and accents

signals:
    void needImage(int nIndex);                           // emitted while painting
    void activated(int nIndex);
    void pressed(int nIndex);
    void clicked(int nIndex);
    void doubleClicked(int nIndex);
    void insertPressed(int nIndex);
    void deletePressed(int nIndex);
    void currentSelChanged(int nCurrent, int nPrevious);
    void iniciarDrag(QWidget *pWidgetSource);

protected:
    void paintEvent(QPaintEvent *pEvento) override;
    void mousePressEvent(QMouseEvent *pEvento) override;
    void mouseReleaseEvent(QMouseEvent *pEvento) override;
    void mouseDoubleClickEvent(QMouseEvent *pEvento) override;
    void mouseMoveEvent(QMouseEvent *pEvento) override;
    void wheelEvent(QWheelEvent *pEvento) override;
    void keyPressEvent(QKeyEvent *pEvento) override;

private:
    VCCoverFlowItem GetItem(int nIndex) const;
    QString GetTitulo(int nIndex, bool bEsperar) const;
    QImage GetImagen(int nIndex) const;                   // m_vacia if the item has no picture
    QSize GetSizeActual() const;
    int LadoDe(QPoint const &punto) const;                // -1 left of the current picture, 0 on it, 1 right of it
    void Desplaza(int nDesde, int nLugares);
    QImage GetGirada(int nIndex);                         // with its reflection, rotated for its place
    void DrawItemAt(QPainter &painter, int nIndex, QPoint const &centro, QRect const &visible);
    void DrawTitulos(QPainter &painter) const;

    QImage m_vacia;
    QFont m_fuente;
    QColor m_color = Qt::white;
    bool m_bTituloVisible = true;
    bool m_bSubtituloVisible = true;
    int m_nCuenta = 0;
    int m_nActual = 0;
    std::map<int, VCCoverFlowItem> m_items;               // no entry: neither title nor picture was set
    QCache<QPair<qint64, int>, QImage> m_giradas {100};   // by picture and angle: rotation takes most of the painting time
    QTimer m_timerBuscar;
    QString m_szBuscado;
    QPoint m_puntoPulsado;
    int m_nRueda = 0;                                     // rest of the rotation, from wheels with fine steps
};

inline QChar _QuitarAcentos(QChar c) { return QuitarAcentos(c); }        // names that external programs use
inline void _QuitarAcentos(QString &szTexto) { QuitarAcentos(szTexto); }
