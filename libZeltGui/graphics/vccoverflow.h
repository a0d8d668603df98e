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
    bool bNecesitaImagen = true;                          // until its owner has answered
    bool bPedida = false;                                 // the picture came on request, and can be asked for again
};

// A row of pictures in perspective, the current one in front. It asks for each picture when that comes into sight, and lets
// go of those that are far away: an item costs nothing until then. GUI thread only.
class VCCoverFlow : public QWidget
{
    Q_OBJECT
public:
    explicit VCCoverFlow(QWidget *pParent = nullptr) : VCCoverFlow(375, 300, pParent) {}
    VCCoverFlow(int nAncho, int nAlto, QWidget *pParent = nullptr);

    void InitSizes(int nAncho, int nAlto);                // of the pictures
    QSize GetSizeImagen() const { return m_vacia.size(); }
    void InitFont(QFont const &fuente, QColor const &color);
    bool EsTituloVisible() const { return m_bTituloVisible; }
    void SetTituloVisible(bool bVisible);
    void SetSubtituloVisible(bool bVisible);

    int GetCuenta() const { return m_nCuenta; }
    int GetActual() const { return m_nActual; }           // 0 also without items
    void AddItem() { InsertItems(m_nCuenta, 1); }
    void AddItems(int n) { InsertItems(m_nCuenta, n); }
    void InsertItems(int nIndex, int n);
    void RemoveItemAt(int nIndex);                        // these three tell nobody where the current item is now
    void RemoveAllItems();
    void SetImageItem(int nIndex, QImage const &imagen);  // null: it has none. All these ignore places out of range
    void SetTituloItem(int nIndex, QString const &szTitulo, QString const &szSubtitulo = QString());
    void RenuevaImagenes(int nPrimero, int nUltimo);      // they are asked for again, and shown meanwhile

    // In place of stored titles, for long lists. bEsperar: for a search, which needs the real one; else for painting.
    std::function<QString(int nIndex, bool bEsperar)> m_titulo;

    QSize sizeHint() const override;

public slots:
    void AddItem(QString szTitulo, QImage image);
    void SelectNext();
    void SelectPrevious();
    void SelectAtIndex(int nIndex);
    void Buscar(QString szTxt);                           // the next item whose title begins so, whatever its case and accents

signals:
    void needImage(int nIndex);                           // while it paints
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
    QImage GetImagen(int nIndex) const;                   // the empty one for want of its own
    QSize GetSizeActual() const;
    int LadoDe(QPoint const &punto) const;                // -1 left of the current picture, 0 on it, 1 right of it
    void Desplaza(int nDesde, int nLugares);
    QImage GetGirada(int nIndex);                         // as it is painted at its present place
    void DrawItemAt(QPainter &painter, int nIndex, QPoint const &centro, QRect const &visible);
    void DrawTitulos(QPainter &painter) const;

    QImage m_vacia;
    QFont m_fuente;
    QColor m_color = Qt::white;
    bool m_bTituloVisible = true;
    bool m_bSubtituloVisible = true;
    int m_nCuenta = 0;
    int m_nActual = 0;
    std::map<int, VCCoverFlowItem> m_items;               // those of which anything is known
    QCache<QPair<qint64, int>, QImage> m_giradas {100};   // by picture and angle: turning them is most of a painting
    QTimer m_timerBuscar;
    QString m_szBuscado;
    QPoint m_puntoPulsado;
    int m_nRueda = 0;                                     // what is left of its turns, from wheels with fine steps
};

inline QChar _QuitarAcentos(QChar c) { return QuitarAcentos(c); }        // programs call them so
inline void _QuitarAcentos(QString &szTexto) { QuitarAcentos(szTexto); }
