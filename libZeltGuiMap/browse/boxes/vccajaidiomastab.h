#pragma once
#include <QLocale>
#include <QWidget>

class QComboBox;
class QPushButton;
class QTreeWidget;
class VCMapCaja;

// The languages of a box, in their order: a page of VCCajaDialog and of the solution wizard.
class VCCajaIdiomasTab : public QWidget
{
    Q_OBJECT
public:
    explicit VCCajaIdiomasTab(QWidget *pParent = nullptr);
    VCCajaIdiomasTab(QString const &szTitulo, QString const &szTituloNuevo, QWidget *pParent);       // szTituloNuevo may be empty

    void SetIdiomas(QList<QLocale> const &idiomas);
    void SetIdiomasDefault();
    // Replaces the languages of the box. False: there was none to add, so the box got the default language.
    bool GetIdiomasToCaja(VCMapCaja *pCaja) const;

    QTreeWidget *m_pIdiomas;
    QComboBox *m_pLenguas;                               // entry n is language n + 1
    QComboBox *m_pPaises;

public slots:
    void onAdd();
    void onDel();
    void onUp() { Desplaza(-1); }
    void onDown() { Desplaza(1); }
    void CargaCountries(int nLanguage);                  // nLanguage: place in m_pLenguas; -1: the current one
    void EnDisableControles();

private:
    void Desplaza(int nPaso);

    QPushButton *m_pEliminar;
    QPushButton *m_pSubir;
    QPushButton *m_pBajar;
};
