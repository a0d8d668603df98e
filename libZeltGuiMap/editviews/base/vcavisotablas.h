#pragma once
#include <QLabel>

class QMainWindow;
class VCIdentificadorRef;

// A warning above an edit view. It lists the tables that the edited object refers to, but
// that the solution doesn't contain.
class VCAvisoTablas : public QLabel
{
    Q_OBJECT
public:
    VCAvisoTablas(QMainWindow *pVista, QWidget *pDebajo);        // label and pDebajo become the central widget
    void Comprueba(QList<VCIdentificadorRef> const &tablas);     // hides the warning if no table is missing
};
