#pragma once
#include "campotecleado.h"
#include <QDialogButtonBox>
#include <QLabel>
#include <QVBoxLayout>

// Asks for one value in a dialog. False: the user has cancelled. Not QInputDialog: it has Qt's own spin boxes, which can't
// read some of the numbers that people type.
inline bool PideConEditor(QWidget *pPadre, QString const &szTitulo, QString const &szDescripcion, QAbstractSpinBox *pEditor)
{
    QDialog dialogo(pPadre);
    dialogo.setWindowTitle(szTitulo);
    auto *pEtiqueta = new QLabel(szDescripcion);
    pEtiqueta->setBuddy(pEditor);
    pEtiqueta->setSizePolicy(QSizePolicy::Minimum, QSizePolicy::Fixed);
    auto *pBotones = new QDialogButtonBox(QDialogButtonBox::Ok | QDialogButtonBox::Cancel);
    auto *pLayout = new QVBoxLayout(&dialogo);
    pLayout->setSizeConstraint(QLayout::SetMinAndMaxSize);
    pLayout->addWidget(pEtiqueta);
    pLayout->addWidget(pEditor);
    pLayout->addWidget(pBotones);
    QObject::connect(pBotones, &QDialogButtonBox::accepted, &dialogo, [&] {
        if (TerminaDeTeclear(pEditor))
            dialogo.accept();
    });
    QObject::connect(pBotones, &QDialogButtonBox::rejected, &dialogo, &QDialog::reject);
    pEditor->selectAll();
    const bool bAceptado = dialogo.exec() == QDialog::Accepted;
    pEditor->setParent(nullptr);                           // the caller owns the editor
    return bAceptado;
}
