<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Crear %1</source>
        <translation>Create %1</translation>
    </message>
    <message>
        <source>Modificar %1 %2</source>
        <translation>Change %1 %2</translation>
    </message>
    <message>
        <source>Borrar %1 %2</source>
        <translation>Delete %1 %2</translation>
    </message>
    <message>
        <source>Pegar en %1 %2</source>
        <translation>Paste into %1 %2</translation>
    </message>
    <message>
        <source>Orden físico en %1 %2</source>
        <translation>Physical order in %1 %2</translation>
    </message>
    <message>
        <source>Crear objeto(s) en %1</source>
        <translation>Create object(s) in %1</translation>
    </message>
    <message>
        <source>Borrar objeto(s) de %1</source>
        <translation>Delete object(s) from %1</translation>
    </message>
    <message>
        <source>Mover objeto de %1</source>
        <translation>Move object of %1</translation>
    </message>
    <message>
        <source>Modificar carpeta de %1</source>
        <translation>Change folder of %1</translation>
    </message>
    <message>
        <source>Mover carpeta de %1</source>
        <translation>Move folder of %1</translation>
    </message>
    <message>
        <source>Cortar en %1</source>
        <translation>Cut in %1</translation>
    </message>
    <message>
        <source>Pegar en %1</source>
        <translation>Paste into %1</translation>
    </message>
</context>
<context>
    <name>VCAbrirSolucionDlg</name>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Abrir solución</source>
        <translation>Open solution</translation>
    </message>
    <message>
        <source>&amp;Nueva solución...</source>
        <translation>&amp;New solution...</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>VCDlgGaleriaObjetos</name>
    <message>
        <source>Galería de objetos</source>
        <translation>Object gallery</translation>
    </message>
</context>
<context>
    <name>VCGaleriaObjetos</name>
    <message>
        <source>Modo arbolado</source>
        <translation>Tree mode</translation>
    </message>
    <message>
        <source>Muestra los objetos en un árbol agrupados por funcionalidad</source>
        <translation>Shows the objects in a tree, grouped by what they are for</translation>
    </message>
    <message>
        <source>Modo lista</source>
        <translation>List mode</translation>
    </message>
    <message>
        <source>Muestra todos los objetos en una lista</source>
        <translation>Shows all objects in a list</translation>
    </message>
    <message>
        <source>Modo iconos</source>
        <translation>Icon mode</translation>
    </message>
    <message>
        <source>Muestra los objetos en una cuadrícula</source>
        <translation>Shows the objects in a grid</translation>
    </message>
    <message>
        <source>Ver ayuda</source>
        <translation>Show help</translation>
    </message>
    <message>
        <source>Crear objeto</source>
        <translation>Create object</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Documentación pendiente</source>
        <translation>Not documented yet</translation>
    </message>
</context>
<context>
    <name>VCGaleriaObjetosModel</name>
    <message>
        <source>Datos</source>
        <translation>Data</translation>
    </message>
    <message>
        <source>Principal</source>
        <translation>Main</translation>
    </message>
    <message>
        <source>Interfaz</source>
        <translation>Interface</translation>
    </message>
    <message>
        <source>Vistas de datos</source>
        <translation>Data views</translation>
    </message>
    <message>
        <source>Búsquedas</source>
        <translation>Searches</translation>
    </message>
    <message>
        <source>Ejecución</source>
        <translation>Execution</translation>
    </message>
    <message>
        <source>Otros objetos</source>
        <translation>Other objects</translation>
    </message>
    <message>
        <source>Galería de objetos</source>
        <translation>Object gallery</translation>
    </message>
</context>
<context>
    <name>VCMapObjetoEditView</name>
    <message>
        <source>identificador</source>
        <translation>identifier</translation>
    </message>
    <message>
        <source>nombre</source>
        <translation>name</translation>
    </message>
    <message>
        <source>estilos</source>
        <translation>styles</translation>
    </message>
    <message>
        <source>comentarios</source>
        <translation>comments</translation>
    </message>
    <message>
        <source>tabla asociada</source>
        <translation>associated table</translation>
    </message>
    <message>
        <source>Modificar %1 de %2 %3</source>
        <translation>Change %1 of %2 %3</translation>
    </message>
</context>
<context>
    <name>VCMimeDataMap</name>
    <message>
        <source>Resolución de identificadores</source>
        <translation>Resolving identifiers</translation>
    </message>
    <message>
        <source>Los objetos pegados tienen referencias sin resolver.
Si lo desea, puede elegir los objetos que las sustituyen.</source>
        <translation>The pasted objects have unresolved references.
If you wish, you can choose the objects that replace them.</translation>
    </message>
</context>
<context>
    <name>VCProyectoModel</name>
    <message>
        <source>Entrada</source>
        <translation>Input</translation>
    </message>
    <message>
        <source>Salida</source>
        <translation>Output</translation>
    </message>
</context>
<context>
    <name>VCResolucionIdsModel</name>
    <message>
        <source>Id sin resolver</source>
        <translation>Unresolved id</translation>
    </message>
    <message>
        <source>Id resuelto</source>
        <translation>Resolved id</translation>
    </message>
</context>
<context>
    <name>VCSitioDialog</name>
    <message>
        <source>Local</source>
        <translation>Local</translation>
    </message>
    <message>
        <source>Compartida</source>
        <translation>Shared</translation>
    </message>
    <message>
        <source>Importada de:</source>
        <translation>Imported from:</translation>
    </message>
    <message>
        <source>Propiedades de la solución</source>
        <translation>Solution properties</translation>
    </message>
    <message>
        <source>Nombre:</source>
        <translation>Name:</translation>
    </message>
    <message>
        <source>Versión:</source>
        <translation>Version:</translation>
    </message>
    <message>
        <source>Servidor:</source>
        <translation>Server:</translation>
    </message>
    <message>
        <source>Nº historia:</source>
        <translation>History no.:</translation>
    </message>
    <message>
        <source>Modificada:</source>
        <translation>Modified:</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Nombre vacío</source>
        <translation>Empty name</translation>
    </message>
    <message>
        <source>El nombre de la solución no puede estar vacío</source>
        <translation>The name of the solution cannot be empty</translation>
    </message>
</context>
<context>
    <name>VCSitiosModel</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Ver</source>
        <translation>Ver.</translation>
    </message>
    <message>
        <source>Modificada</source>
        <translation>Modified</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>Styles</translation>
    </message>
    <message>
        <source>Local</source>
        <translation>Local</translation>
    </message>
</context>
</TS>
