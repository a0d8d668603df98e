<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Navegador &amp;web</source>
        <translation>&amp;Web browser</translation>
    </message>
    <message>
        <source>Navegador web</source>
        <translation>Web browser</translation>
    </message>
    <message>
        <source>No existe el fichero %1</source>
        <translation>The file %1 does not exist</translation>
    </message>
    <message>
        <source>Buscar en el texto</source>
        <translation>Find in the text</translation>
    </message>
    <message>
        <source>No se ha encontrado &quot;%1&quot;</source>
        <translation>&quot;%1&quot; was not found</translation>
    </message>
    <message>
        <source>No se ha encontrado &quot;%1&quot; en los scripts de %2</source>
        <translation>&quot;%1&quot; was not found in the scripts of %2</translation>
    </message>
    <message>
        <source>Distinguir mayúsculas</source>
        <translation>Match case</translation>
    </message>
    <message>
        <source>&amp;Buscar en el texto</source>
        <translation>&amp;Find in the text</translation>
    </message>
    <message>
        <source>Buscar el &amp;siguiente</source>
        <translation>Find &amp;next</translation>
    </message>
    <message>
        <source>Buscar el &amp;anterior</source>
        <translation>Find pre&amp;vious</translation>
    </message>
    <message>
        <source>Nuevo fichero</source>
        <translation>New file</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>New folder</translation>
    </message>
    <message>
        <source>Importar ficheros...</source>
        <translation>Import files...</translation>
    </message>
    <message>
        <source>Importar carpeta...</source>
        <translation>Import folder...</translation>
    </message>
    <message>
        <source>Guardar en el disco del cliente</source>
        <translation>Store on the client&apos;s disk</translation>
    </message>
    <message>
        <source>¿Eliminar %1? No se puede deshacer.</source>
        <translation>Delete %1? This cannot be undone.</translation>
    </message>
    <message>
        <source>Importar ficheros</source>
        <translation>Import files</translation>
    </message>
    <message>
        <source>Importar carpeta</source>
        <translation>Import folder</translation>
    </message>
    <message>
        <source>Ficheros</source>
        <translation>Files</translation>
    </message>
    <message>
        <source>Reemplazar por</source>
        <translation>Replace with</translation>
    </message>
    <message>
        <source>Reemplazar todo</source>
        <translation>Replace all</translation>
    </message>
    <message>
        <source>¿Reemplazar &quot;%1&quot; por &quot;%2&quot; en todos los scripts de %3? No se puede deshacer.</source>
        <translation>Replace &quot;%1&quot; with &quot;%2&quot; in all the scripts of %3? This cannot be undone.</translation>
    </message>
    <message>
        <source>Buscar en scripts</source>
        <translation>Find in scripts</translation>
    </message>
    <message>
        <source>Buscar y reemplazar en scr&amp;ipts</source>
        <translation>Find and replace in scr&amp;ipts</translation>
    </message>
</context>
</TS>
