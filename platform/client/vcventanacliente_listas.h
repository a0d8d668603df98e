#pragma once
class VCPVControl;
class VCVentanaCliente;

// Commands that open new views from the list of the current view. They don't change the list itself.
void MultiparteLista(VCVentanaCliente &ventana, VCPVControl &control);       // a view for each value of a field
void AbreDuplicados(VCVentanaCliente &ventana, VCPVControl &control);        // the records that share the value of a field
void AbreConOtroVisor(VCVentanaCliente &ventana, VCPVControl &control);
void Navega(VCVentanaCliente &ventana, VCPVControl &control, int nModo);     // nModo: VCNaveganteDlg::EModo; also from forms
void AbreTodosLosCampos(VCVentanaCliente &ventana);
void AbreConPlurales(VCVentanaCliente &ventana);                             // the list and the current record's details
void AbreComoCasillas(VCVentanaCliente &ventana);                            // a picture or a text of each record
void AbreComoCarrusel(VCVentanaCliente &ventana);                            // a picture of each record, in a cover flow
void BuscaPalabras(VCVentanaCliente &ventana, bool bTrozos);                 // searches all records of the list's table
