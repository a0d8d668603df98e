#pragma once
#include "model/values/vccolor.h"
#include "model/values/vcgestorpaletas.h"
#include "shell/windows/vcdialog.h"
#include <QPointer>

class QComboBox;
class QFocusFrame;
class QRadioButton;
class QSpinBox;
class QStackedLayout;
class QTreeWidget;
class VCFrameColor;
class VCPaletaWidget;

// Dialog to choose a fixed colour, or a role of the system palette or of a palette that a box defines.
class VCDlgColor : public VCDialog
{
    Q_OBJECT
public:
    explicit VCDlgColor(QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    // Changes the colour and the list of custom colours only if it returns Accepted.
    static int getColor(VCColor &color, QWidget *pParent = nullptr, VCGestorPaletas const *pPaletas = nullptr,
                        QList<QColor> *pPersonalizados = nullptr);

    void seleccionaColor(VCColor const &color);
    void seleccionaColorRole(QPalette::ColorRole eRol);
    void getColorSelected(VCColor &color) const;
    void setPaletas(VCGestorPaletas const *pPaletas);        // not owned; may be null
    void setPaletasSistema();

    // The user's custom colours, stored in the settings and shared by all colour dialogs.
    static QList<QColor> const &getCustomColorList();
    static void LoadCustomColors();
    static void SaveCustomColors();

    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

public slots:
    void accept() override;
    void reject() override;
    void cambiaColor(QColor const &color);
    void cambiaSpinRojo(int nValor) { CambiaCanal(&QColor::setRed, nValor); }
    void cambiaSpinVerde(int nValor) { CambiaCanal(&QColor::setGreen, nValor); }
    void cambiaSpinAzul(int nValor) { CambiaCanal(&QColor::setBlue, nValor); }
    void eligeColor();
    void insertaColorPersonalizados();
    void eliminaColorPersonalizados();
    void muestraModoRGB(bool bMostrar);
    void muestraModoPaletas(bool bMostrar);
    void onChangePaleta(int nIndex);
    void onSelectionChangedPaleta();

private:
    enum EPagina { ePaginaRGB, ePaginaPaletas };

    void rellenaColoresSistema();
    void rellenaColoresTipicos();
    void rellenaPaletasSistema();
    void rellenaComboPaletas(VCGestorPaletas const &paletas);
    void construyeControles();
    QLayout *CreaCabecera();
    QWidget *CreaPaginaRGB();
    QWidget *CreaPaginaPaletas();
    VCPaletaWidget *CreaRejilla(QList<QColor> *pColores, int nColumnas, int nFilas);

    void CambiaCanal(void (QColor::*pon)(int), int nValor);
    void MuestraPagina(EPagina ePagina);
    bool EsPaletaSistema(int nIndex) const { return nIndex < m_paletasSistema.m_mapPaletas.size(); }
    QPalette const *GetPaleta(int nIndex) const;             // nIndex: place in the combo box; null if there is no palette
    QString GetClavePaleta(VCColor const &color) const;      // empty if the colour uses none of the palettes offered
    QPalette::ColorRole GetRolActual() const;

    static QList<QColor> m_aColoresPersonalizados;
    QList<QColor> m_aColoresSistema;
    QList<QColor> m_aColoresTipicos;
    VCGestorPaletas m_paletasSistema;                        // keys: titles
    VCGestorPaletas const *m_pPaletas = nullptr;

    QSpinBox *m_pRojo, *m_pVerde, *m_pAzul;
    VCPaletaWidget *m_pSistema, *m_pTipicos, *m_pPersonalizados;
    VCFrameColor *m_pMuestra;                                // its background is the current colour
    QStackedLayout *m_pPaginas;
    QRadioButton *m_pModoRGB, *m_pModoPaletas;
    QComboBox *m_pComboPaletas;
    QTreeWidget *m_pRoles;
    QPointer<QFocusFrame> m_pMarcoFoco;
};

QIcon GetIconoColor(QColor const &color, int nLado);
