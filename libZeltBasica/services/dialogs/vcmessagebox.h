/*
 * Adds an optional countdown to QMessageBox. Callers can build and run a box themselves, or use a
 * static function that builds it, waits and returns the chosen button. Both ways share the timer,
 * the remaining seconds and the bare title, from which the visible title is put together.
 */
#pragma once
#include <QMessageBox>

class QTimer;

// A message box that can close itself: it counts down the seconds in its title, then clicks its default button.
class VCMessageBox : public QMessageBox
{
    Q_OBJECT
public:
    // The countdown starts on construction, not when the box is shown.
    VCMessageBox(QWidget *pParent, unsigned int nSegundos);
    VCMessageBox(QMessageBox::Icon eIcono, QString const &szTitulo, QString const &szTexto,
                 QMessageBox::StandardButtons botones, QWidget *pParent, unsigned int nSegundos,
                 Qt::WindowFlags flags = Qt::Dialog | Qt::MSWindowsFixedSizeDialogHint);

    void SetTimer(unsigned int nSegundos);                           // 0: no countdown
    void ClearTimer();
    // Hides the base method, which isn't virtual. A title set through a QWidget pointer isn't
    // stored here, and the next tick overwrites it.
    void setWindowTitle(QString const &szTitulo);
    void SetCustomTitle();

    static StandardButton MessageBoxModal(Icon eIcono, QWidget *pParent, QString const &szTitulo, QString const &szTexto,
                                          StandardButtons botones, StandardButton eDefecto, unsigned int nSegundos);
    // Unlike Qt's functions of the same name, these take the seconds before the buttons. A button
    // passed as fourth argument still compiles and counts as seconds: Ok is 0x400, that is, 1024
    // seconds.
    static StandardButton information(QWidget *pParent, QString const &szTitulo, QString const &szTexto,
                                      unsigned int nSegundos, StandardButtons botones = Ok, StandardButton eDefecto = Ok);
    static StandardButton warning(QWidget *pParent, QString const &szTitulo, QString const &szTexto,
                                  unsigned int nSegundos, StandardButtons botones = Ok, StandardButton eDefecto = Ok);
    static StandardButton critical(QWidget *pParent, QString const &szTitulo, QString const &szTexto,
                                   unsigned int nSegundos, StandardButtons botones = Ok, StandardButton eDefecto = Ok);
    // With NoButton as default, a countdown that runs out returns NoButton, which callers can tell
    // from Yes and No.
    static StandardButton question(QWidget *pParent, QString const &szTitulo, QString const &szTexto,
                                   unsigned int nSegundos, StandardButtons botones = StandardButtons(Yes | No),
                                   StandardButton eDefecto = NoButton);

public slots:
    void onTimerEvent();

private:
    void Init();

    QTimer *m_pTimer = nullptr;                                      // child object; null: no countdown
    unsigned int m_nSegundos;
    QString m_szTitulo;                                              // title without the countdown
    QString m_szCuentaAtras;
};
