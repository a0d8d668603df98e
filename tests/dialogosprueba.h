#pragma once
#include <QAbstractButton>
#include <QApplication>
#include <QMessageBox>
#include <QPointer>
#include <QTest>
#include <QTimer>

// Lets the user answer the next dialog, in front of all.
template <typename Respuesta> void AlAbrirDialogo(Respuesta responde)
{
    auto *pReloj = new QTimer(qApp);
    QObject::connect(pReloj, &QTimer::timeout, [pReloj, responde, pActual = QPointer<QWidget>(QApplication::activeModalWidget())] {
        QWidget *pDialogo = QApplication::activeModalWidget();
        if (!pDialogo || pDialogo == pActual || !pDialogo->isVisible())
            return;
        pReloj->stop();
        pReloj->deleteLater();
        QTimer::singleShot(10000, pDialogo, &QWidget::close);                // when the answer has failed
        responde(pDialogo);
    });
    pReloj->start(10);
}

// Keeps the text of the next message box, and presses one of its buttons.
inline void AlAvisar(QString &szTexto, QMessageBox::StandardButton eBoton = QMessageBox::Ok)
{
    AlAbrirDialogo([&szTexto, eBoton](QWidget *pDialogo) {
        auto *pAviso = qobject_cast<QMessageBox *>(pDialogo);
        QVERIFY(pAviso && pAviso->button(eBoton));
        szTexto = pAviso->text();
        pAviso->button(eBoton)->click();
    });
}

inline QAbstractButton *Boton(QWidget const *pEn, QString const &szTexto)
{
    for (QAbstractButton *pBoton : pEn->findChildren<QAbstractButton *>()) {
        if (pBoton->text().remove('&') == szTexto && pBoton->isVisible())
            return pBoton;
    }
    return nullptr;
}
