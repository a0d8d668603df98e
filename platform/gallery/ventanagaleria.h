#pragma once
#include "shell/windows/vcmainwindow.h"

class QListWidget;
class QStackedWidget;

// The gallery's window: the list of pages in a dock, the present page beside it.
class VCVentanaGaleria : public VCMainWindow
{
    Q_OBJECT
public:
    VCVentanaGaleria();

    // Saves a picture of every page; false when one can't be written.
    bool GuardaFotos(QString const &szCarpeta, QString const &szIdioma);

signals:
    void idiomaElegido(QString const &szIdioma);

private:
    QListWidget *m_pLista;
    QStackedWidget *m_pPaginas;
};
