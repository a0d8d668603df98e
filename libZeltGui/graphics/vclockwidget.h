#pragma once
#include "vcdoscapaswidget.h"
#include <QColor>
#include <QDateTime>
#include <QFont>
#include <QTimer>

// Analogue clock. It shows the local time, UTC plus whole hours, or a fixed time.
class VClockWidget : public VCDosCapasWidget
{
    Q_OBJECT
public:
    // A text on the dial. Offset 0: hidden.
    struct VCTexto
    {
        QFont font;
        int nOffset;
        QColor color;
    };

    explicit VClockWidget(QWidget *pParent = nullptr);

    void setShowCurrentDateTime(bool bMostrar);
    void InitCoordinateSystem(QPainter &painter) const;                 // 240 × 240 units around the centre

    VCTexto GetTextoNumeros() const { return m_numeros; }               // offset: distance from the centre
    VCTexto GetTextoFecha() const { return m_fecha; }                   // offset: above the centre
    VCTexto GetTextoHora() const { return m_hora; }                     // offset: below the centre
    VCTexto GetTextoDia() const { return m_dia; }                       // offset: above the centre
    void SetTextoNumeros(VCTexto const &texto);
    void SetTextoFecha(VCTexto const &texto);
    void SetTextoHora(VCTexto const &texto);
    void SetTextoDia(VCTexto const &texto);
    QColor GetColorDial() const { return m_colorDial; }
    void SetColorDial(QColor const &color);

public slots:
    QDateTime dateTime() const { return m_mostrada; }
    QDate date() const { return m_mostrada.date(); }
    QTime time() const { return m_mostrada.time(); }
    void setTime(QTime time);                                           // setTime(), setDate() and setDateTime() stop the clock
    void setDate(QDate date);
    void setDateTime(QDateTime datetime);
    bool isLocal() const { return !m_bUTC; }
    void setLocal();
    void setUTC(int nHoras);
    bool isRunning() const { return m_bEnMarcha; }
    void start();
    void stop();

protected slots:
    void updateTime();

protected:
    void paintBackground(QPainter &painter) override;
    void paintForeground(QPainter &painter) override;

private:
    VCTexto m_numeros;
    VCTexto m_fecha;
    VCTexto m_hora;
    VCTexto m_dia;
    QColor m_colorDial {128, 128, 128};
    QDateTime m_mostrada;
    bool m_bEnMarcha = false;
    bool m_bUTC = false;
    int m_nHoras = 0;                                                   // added to UTC
    QTimer m_timer;
};
