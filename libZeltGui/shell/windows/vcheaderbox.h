#pragma once
#include <QWidget>

class QLabel;
class QVBoxLayout;

// Coloured banner at the top of a dialog: a large title, and perhaps a subtitle and a line below.
class VCHeaderBox : public QWidget
{
    Q_OBJECT
public:
    VCHeaderBox(QColor const &colorTexto, QColor const &colorFondo, QString const &szTitulo, double dEscalaFont = 1.0,
                QString const &szSubtitulo = QString(), bool bLinea = false, QWidget *pParent = nullptr);

    void SetTexto(QString const &szTexto);

private:
    QVBoxLayout *m_pLayout;
    QLabel *m_pTitulo;
    QLabel *m_pSubtitulo = nullptr;
};
