<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCLocalizadorDlg</name>
    <message>
        <source>Introduzca datos de búsqueda:</source>
        <translation>Enter what to search for:</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Indices:</source>
        <translation>Indexes:</translation>
    </message>
    <message>
        <source>No se ha podido leer la ficha seleccionada</source>
        <translation>The selected record could not be read</translation>
    </message>
</context>
<context>
    <name>VCPVControlFicha</name>
    <message>
        <source>El subformulario QML %1 no es de la misma tabla que el formulario principal</source>
        <translation>The QML subform %1 is not of the same table as the main form</translation>
    </message>
    <message>
        <source>El subformulario %1 no es de la misma tabla que el formulario principal</source>
        <translation>The subform %1 is not of the same table as the main form</translation>
    </message>
    <message>
        <source>No se ha podido bloquear la ficha de %1</source>
        <translation>The record of %1 could not be locked</translation>
    </message>
    <message>
        <source>Bloqueo de ficha</source>
        <translation>Record lock</translation>
    </message>
    <message>
        <source>Error al iniciar transacción</source>
        <translation>The transaction could not be started</translation>
    </message>
    <message>
        <source>Modificación ficha %1</source>
        <translation>Change record of %1</translation>
    </message>
    <message>
        <source>Ficha ocupada</source>
        <translation>Record in use</translation>
    </message>
    <message>
        <source>No se han podido guardar los cambios: la transacción ha sido deshecha.</source>
        <translation>The changes could not be saved: the transaction has been undone.</translation>
    </message>
</context>
<context>
    <name>VCPVControlFormulario</name>
    <message>
        <source>Extender ficha</source>
        <translation>Extend record</translation>
    </message>
    <message>
        <source>Crear extensión: %1</source>
        <translation>Create extension: %1</translation>
    </message>
    <message>
        <source>Eliminar extensión: %1</source>
        <translation>Delete extension: %1</translation>
    </message>
    <message>
        <source>¿Está seguro de crear la extensión %1?</source>
        <translation>Create the extension %1?</translation>
    </message>
    <message>
        <source>¿Está seguro de eliminar la extensión %1?</source>
        <translation>Delete the extension %1?</translation>
    </message>
    <message>
        <source>Extensión de ficha</source>
        <translation>Record extension</translation>
    </message>
    <message>
        <source>Eliminar ficha de extensión</source>
        <translation>Delete extension record</translation>
    </message>
    <message>
        <source>Baja ficha %1</source>
        <translation>Delete record of %1</translation>
    </message>
    <message>
        <source>Error al dar de baja ficha de: %1</source>
        <translation>The record could not be deleted from: %1</translation>
    </message>
    <message>
        <source>Alta ficha %1</source>
        <translation>Add record of %1</translation>
    </message>
    <message>
        <source>Elimina ficha %1</source>
        <translation>Delete record of %1</translation>
    </message>
    <message>
        <source>Error al dar alta de ficha de: %1</source>
        <translation>The record could not be added to: %1</translation>
    </message>
    <message>
        <source>Error al eliminar ficha de: %1</source>
        <translation>The record could not be deleted from: %1</translation>
    </message>
    <message>
        <source>Error al modificar ficha de: %1</source>
        <translation>The record could not be changed in: %1</translation>
    </message>
    <message>
        <source>Error. Formulario incluido dentro de si mismo</source>
        <translation>Error. The form contains itself</translation>
    </message>
    <message>
        <source>Hay %1 operaciones en la transacción.</source>
        <translation>There are %1 operations in the transaction.</translation>
    </message>
    <message>
        <source>La ficha de %1 está vacía.

Rellene algún campo..</source>
        <translation>The record of %1 is empty.

Fill in a field.</translation>
    </message>
    <message>
        <source>La ficha de %1 ha cambiado. ¿Está seguro de cancelarla?</source>
        <translation>The record of %1 has changed. Discard the changes?</translation>
    </message>
    <message>
        <source>La ficha de %1 ha cambiado. ¿Modificar?</source>
        <translation>The record of %1 has changed. Save it?</translation>
    </message>
    <message>
        <source>La ficha de %1 ha cambiado.</source>
        <translation>The record of %1 has changed.</translation>
    </message>
    <message>
        <source>La transacción de esta ficha ha sido deshecha. Ciérrela y vuelva a abrirla.</source>
        <translation>The transaction of this record has been undone. Close it and open it again.</translation>
    </message>
    <message>
        <source>¿Confirma alta de %1?</source>
        <translation>Add the new %1?</translation>
    </message>
    <message>
        <source>¿Eliminar %1?</source>
        <translation>Delete %1?</translation>
    </message>
    <message>
        <source>¿Está seguro de deshacer todos los cambios?</source>
        <translation>Undo all changes?</translation>
    </message>
    <message>
        <source>Ya existe en %1</source>
        <translation>It already exists in %1</translation>
    </message>
    <message>
        <source>Alta ficha</source>
        <translation>Add record</translation>
    </message>
    <message>
        <source>Crea la ficha de extensión: %1</source>
        <translation>Creates the extension record: %1</translation>
    </message>
    <message>
        <source>Elimina la ficha de extensión: %1</source>
        <translation>Deletes the extension record: %1</translation>
    </message>
    <message>
        <source>Ya existe como %1</source>
        <translation>It already exists as %1</translation>
    </message>
    <message>
        <source>Si acepta de nuevo, se guardará lo que usted ha escrito.</source>
        <translation>If you accept again, what you have typed will be saved.</translation>
    </message>
</context>
<context>
    <name>VCPaginaQML</name>
    <message>
        <source>Errores en %1: %2</source>
        <translation>Errors in %1: %2</translation>
    </message>
</context>
<context>
    <name>VTreeWidget</name>
    <message>
        <source>No se ha podido leer la ficha seleccionada</source>
        <translation>The selected record could not be read</translation>
    </message>
    <message>
        <source>Permite dar de alta una ficha de la tabla seleccionada</source>
        <translation>Adds a record to the table</translation>
    </message>
    <message>
        <source>&amp;Baja de ficha</source>
        <translation>&amp;Delete record</translation>
    </message>
    <message>
        <source>Permite dar de baja las fichas seleccionadas de la tabla seleccionada</source>
        <translation>Deletes the selected records from the table</translation>
    </message>
    <message>
        <source>&amp;Modificación de ficha</source>
        <translation>&amp;Edit record</translation>
    </message>
    <message>
        <source>Permite modificar una ficha de la tabla seleccionada</source>
        <translation>Changes a record of the table</translation>
    </message>
    <message>
        <source>&amp;Alta de %1</source>
        <translation>&amp;Add %1</translation>
    </message>
    <message>
        <source>Nuevo subítem</source>
        <translation>New sub-item</translation>
    </message>
    <message>
        <source>Nuevo ítem</source>
        <translation>New item</translation>
    </message>
</context>
</TS>
