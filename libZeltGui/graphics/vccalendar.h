#pragma once
#include "dibujo.h"
#include <QDate>
#include <QFrame>
#include <QPixmap>

class QComboBox;
class QHBoxLayout;
class QLabel;
class QSpinBox;
class VCCalendarItem;

// A month with selectors for month and year. Part of a form, or the popup of a date field.
class VCCalendar : public QFrame
{
    Q_OBJECT
public:
    explicit VCCalendar(QWidget *pParent = nullptr, QDate fecha = QDate::currentDate(), bool bPopup = false);

    QDate getFecha() const { return m_fecha; }
    void setFecha(QDate const &fecha);                                  // emits no signal; ignores an invalid date
    void selectDia(int nDia);                                           // in the month shown
    void fillPaginaMes(int nYear, int nMes);

    void setDomingoFirst(bool bDomingoFirst);
    void setFont(QFont const &font);
    void setAutoescalaFont(bool bAutoescala);                           // takes effect at the next resize
    void SetImagenFondo(QPixmap const &pixmap, EMIAspectoDibujoGeneric aspecto);
    void setColorFondo(QColor const &calendario, QColor const &cabecera);
    void setColorTexto(QColor const &calendario, QColor const &cabecera);
    QColor getColorTextoItem() const;
    QFont getFontItem() const { return m_fontEscalada; }
    void cierraPopup();                                                 // does nothing if the calendar is part of a form

    QSize sizeHint() const override;

signals:
    void fechaSelected(QDate const &fechaSeleccionada);

public slots:
    void onChangeFecha();
    void show();                                                        // places a popup below its parent, or above it

protected:
    void keyPressEvent(QKeyEvent *pEvent) override;
    void paintEvent(QPaintEvent *pEvent) override;
    void resizeEvent(QResizeEvent *pEvent) override;

private:
    void initControles();
    void MuestraFecha();
    void SeleccionaFecha(QDate const &fecha);
    void PonNombresDias();
    void AplicaFont(QFont const &font);
    QPoint GetPosicionPopup() const;

    QHBoxLayout *m_pLayoutCabecera = nullptr;
    QFrame *m_pCabecera = nullptr;
    QComboBox *m_pMeses = nullptr;
    QSpinBox *m_pYear = nullptr;
    QList<VCCalendarItem *> m_items;                                    // 42, row by row
    QList<QLabel *> m_labelsDias;
    QDate m_fecha;
    QFont m_fontBase;
    QFont m_fontEscalada;                                               // also used by the day cells
    bool m_bAutoescala = false;
    bool m_bDomingoFirst = false;
    EMIAspectoDibujoGeneric m_aspectoFondo = EMIAspectoDibujoGeneric::OriginalCentrado;
    QPixmap m_imagenFondo;
};
