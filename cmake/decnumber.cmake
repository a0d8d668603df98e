# Builds decNumber. Debian has only its source code, in the package gdb-source.
set(decnumber ${CMAKE_BINARY_DIR}/gdb/libdecnumber)
if(NOT EXISTS ${decnumber}/gstdint.h)
    file(ARCHIVE_EXTRACT INPUT /usr/src/gdb.tar.xz DESTINATION ${CMAKE_BINARY_DIR} PATTERNS gdb/libdecnumber)
    file(WRITE ${decnumber}/config.h "")
    file(WRITE ${decnumber}/gstdint.h "#include <stdint.h>\n")
endif()
add_library(decnumber STATIC ${decnumber}/decContext.c ${decnumber}/decNumber.c)
set_target_properties(decnumber PROPERTIES AUTOMOC OFF COMPILE_OPTIONS -O2)      # replaces the options for C++
target_include_directories(decnumber PUBLIC ${decnumber})
